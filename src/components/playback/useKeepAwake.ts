import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** The screen neither dims nor locks meanwhile. The tag names the holder. */
export const useKeepAwake = (tag: string) => {
  const name = `${tag}-${useId()}`;
  // Browsers let the screen go whenever the page is hidden.
  const isActive = useIsAppActive();
  useEffect(() => {
    if (!isActive) return;
    const held = activateKeepAwakeAsync(name);
    held.catch(onErrorIgnore);
    return () => void held.then(() => deactivateKeepAwake(name)).catch(onErrorIgnore);
  }, [name, isActive]);
};
