import { useEffect, useId } from 'react';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { keepAwake } from '@/services/media/keepAwake';

/** The screen neither dims nor locks meanwhile. The tag names the holder. */
export const useKeepAwake = (tag: string) => {
  const name = `${tag}-${useId()}`;
  // Browsers let the screen go whenever the page is hidden.
  const isActive = useIsAppActive();
  useEffect(() => (isActive ? keepAwake(name) : undefined), [name, isActive]);
};
