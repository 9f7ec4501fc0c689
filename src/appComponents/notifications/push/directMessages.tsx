import { ChatNotificationContent } from '@/appComponents/chat/ChatNotificationContent';
import type { AppBottomSheetParams } from '@/components/navigation/AppBottomSheetParams';
import { presentSnackbar } from '@/components/snackbar/presentSnackbar';
import { SnackbarBase } from '@/components/snackbar/SnackbarBase';
import { currentRouteFromState } from '@/domain/basics/currentRouteFromState';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { privateMessageEventDataToChatMessage } from '@/services/chat/privateMessageEventDataToChatMessage';
import type { Arrival, PushScene } from './PushScene';

/** Parses the chat message in a push payload; undefined if it isn't valid. */
export const readDirectMessage = (text = '') => {
  try {
    const message = privateMessageEventDataToChatMessage(JSON.parse(text));
    return message.from.userId ? message : undefined;
  } catch {
    return undefined;
  }
};

/** Whether the sender's chat is open. A chat in a sheet isn't in `activeChat$`, only in the navigation state. */
const isChatOpen = ({ chat, navigationState }: PushScene, { from }: ChatMessage) => {
  const top = navigationState?.routes?.[navigationState.index ?? 0];
  const sheet: Partial<AppBottomSheetParams> = (top?.name === '_appBottomSheet' && top.params) || {};
  const inSheet: { targetUserId?: string } =
    (sheet.initialScreen === '_chatSheet' && sheet.initialParams) || {};
  return [chat.activeChat$.value?.targetUserId, inSheet.targetUserId].includes(from.userId);
};

export const openChat = (scene: PushScene, message: ChatMessage | undefined) => {
  if (!message || isChatOpen(scene, message)) return;
  const [path] = currentRouteFromState('', scene.navigationState);
  const isInCommunityPage = path.split('/').some((name) => name === 'messages' || name === 'community');
  if (isInCommunityPage) return scene.chat.events$.next({ type: 'chat-notification-pressed', message });
  // `push`, because `navigate` would only pass new parameters to another sheet that may be open.
  scene.navigation.push('_appBottomSheet', {
    dismissible: false,
    initialScreen: '_chatSheet',
    initialParams: { transient: true, targetUserId: message.from.userId },
  });
};

export const showDirectMessage = ({ notification, payload, scene }: Arrival<'directMessage'>) => {
  const msg = readDirectMessage(payload.message);
  const { chat, currentShow } = scene();
  if (!msg || chat.settings?.isMuted || isChatOpen(scene(), msg)) return;
  if (currentShow?.type === 'liveShow' && !currentShow.isNested && chat.settings?.isMutedInLive) {
    const { senders, messageCount } = chat.receivedChatNotificationSummary$.value;
    const missed = {
      senders: new Map(senders).set(msg.from.userId, msg.from),
      messageCount: messageCount + 1,
    };
    return chat.receivedChatNotificationSummary$.next(missed);
  }
  presentSnackbar({
    dismiss: 5000,
    onPress: () => openChat(scene(), msg),
    children: (
      <SnackbarBase>
        <ChatNotificationContent type="message" msg={msg} {...notification} />
      </SnackbarBase>
    ),
  });
};
