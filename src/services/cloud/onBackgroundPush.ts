import type { PushMessage } from '@/domain/push/PushMessage';
import { appEnvironment } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { openCloud } from './openCloud';

/** Not before it is needed: a build without keys has no native half of it. */
const firebasePush = (): typeof import('./firebase/firebasePush') => require('./firebase/firebasePush');

/** Hears the messages that come while the app is away. Called once, as the app starts. */
export const onBackgroundPush = (handler: (message: PushMessage) => Promise<void>) => {
  // A message can start the app without a screen, and asks for its handler before the cloud has opened.
  if (appEnvironment.firebaseConfig) firebasePush().createFirebasePush().setBackgroundMessageHandler(handler);
  else openCloud().then(({ push }) => push?.setBackgroundMessageHandler(handler), onErrorIgnore);
};
