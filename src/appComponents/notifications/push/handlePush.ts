import { type PushMessage, type PushType, rowFor } from '@/domain/push/PushMessage';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { continuousOnboardingNotification$ } from '@/services/onboardingPosts/continuousOnboardingNotification$';
import { openChat, readDirectMessage } from './directMessages';
import { InAppNotificationHandlersMap } from './InAppNotificationHandlersMap';
import { notificationOpenerMap } from './notificationOpenerMap';
import type { Arrival, HandlersMap, PushScene } from './PushScene';
import {
  type PushOrigin,
  trackNotificationOpenEvent,
  trackNotificationReceivedEvent,
} from './trackNotifications';

const debug = makeDebug('notification', isDebugEnabled('notification'));

/** What a press on a notification in the system's tray does. */
const DefaultNotificationHandlersMap: HandlersMap = {
  directMessage: ({ payload, scene }) => openChat(scene(), readDirectMessage(payload.message)),
  onboardingPush: ({ payload: { id, test } }) => id && continuousOnboardingNotification$.next({ id, test }),
  '*': ({ defaultOpen }) => defaultOpen(),
};

const runOpener = async (payload: Arrival<PushType>['payload'], scene: PushScene) => {
  const opener = rowFor<(payload: object, scene: PushScene) => unknown>(notificationOpenerMap, payload.type);
  if (opener) await opener(payload, scene);
  else debug('no opener registered for notification: %O', payload);
};

/** Passes a message, received in the foreground or pressed in the system's tray, to the handler of its kind. */
export const handlePush = async (from: PushOrigin, message: PushMessage, scene: () => PushScene) => {
  if (from === 'in_app') trackNotificationReceivedEvent({ from, message });
  const { notification, data } = message;
  if (!notification || !data?.type) return;
  const payload = data as Arrival<PushType>['payload'];
  const defaultOpen = () => {
    runOpener(payload, scene()).catch(onErrorIgnore);
    trackNotificationOpenEvent({ from, message });
  };
  const handlers = from === 'in_app' ? InAppNotificationHandlersMap : DefaultNotificationHandlersMap;
  const handler = rowFor<HandlersMap['*']>(handlers, payload.type) ?? handlers['*'];
  await handler({ notification, payload, scene, defaultOpen });
};
