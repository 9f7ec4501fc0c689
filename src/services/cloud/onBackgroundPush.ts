import type { PushMessage } from '@/domain/push/PushMessage';
import { appEnvironment } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { openCloud } from './openCloud';

/** Loaded only when needed: a build without keys lacks the package's native module. */
const firebasePush = (): typeof import('./firebase/firebasePush') => require('./firebase/firebasePush');

/** Handles push messages that arrive while the app is in the background. Call it once, when the app starts. */
export const onBackgroundPush = (handler: (message: PushMessage) => Promise<void>) => {
  // A message can start the app without a screen. Its handler must then be set before the cloud has opened.
  if (appEnvironment.firebaseConfig) firebasePush().createFirebasePush().setBackgroundMessageHandler(handler);
  else openCloud().then(({ push }) => push?.setBackgroundMessageHandler(handler), onErrorIgnore);
};
