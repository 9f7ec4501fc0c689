import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** Keeps the screen on until the returned function is called. Each caller needs a `holder` name of its own. */
export const keepAwake = (holder: string) => {
  const held = activateKeepAwakeAsync(holder);
  held.catch(onErrorIgnore);
  return () => void held.then(() => deactivateKeepAwake(holder)).catch(onErrorIgnore);
};
