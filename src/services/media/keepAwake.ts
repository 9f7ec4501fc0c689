import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** The screen neither dims nor locks until the answer is called. Each holder has a name of its own. */
export const keepAwake = (holder: string) => {
  const held = activateKeepAwakeAsync(holder);
  held.catch(onErrorIgnore);
  return () => void held.then(() => deactivateKeepAwake(holder)).catch(onErrorIgnore);
};
