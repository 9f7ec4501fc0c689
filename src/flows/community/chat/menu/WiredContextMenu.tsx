import { useLoading } from '@/components/actions/useLoading';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { showAlert } from '@/services/errors/showAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { ChatMessageContextMenu } from './ChatMessageContextMenu';
import {
  useChatMessageContextMenuContext,
  usePresentChatMessageContextMenu,
} from './ChatMessageContextMenuContext';
import { ChatMessageContextMenuItem } from './ChatMessageContextMenuItem';
import type { ChatMenuItemType } from './menuItems';
import { useChatContextMenuActions } from './useChatContextMenuActions';

/** Shows the menu for a long-pressed message, and runs the chosen action. */
export const WiredContextMenu = () => {
  const { presentation$, boundary } = useChatMessageContextMenuContext();
  const [presentation] = useBehaviorSubject(presentation$);
  const { dismissMenu } = usePresentChatMessageContextMenu();
  const actions = useChatContextMenuActions();
  const loading = useLoading();
  if (!presentation) return null;

  const copy = async (message: ChatMessage) => {
    loading.show();
    try {
      await actions.onCopyMessageContent(message);
    } catch (failure) {
      const reason = typeof failure === 'string' ? failure : (failure as Error | undefined)?.message;
      void showAlert(reason || 'An error occurred while copying image to clipboard');
    } finally {
      loading.hide();
    }
  };
  const actionOf: Record<ChatMenuItemType, (message: ChatMessage) => unknown> = {
    copy,
    reply: actions.onReplyToMessage,
    report: actions.onReportMessage,
    profile: actions.onViewProfile,
    // No alert: if this fails too, the message shows its red dot again.
    resend: (message) => actions.onResendMessage(message).catch(onErrorIgnore),
    remove: actions.onRemoveFailedMessage,
  };
  const { message, alignment, targetCoords, menuItems } = presentation;
  const choose = (type: ChatMenuItemType) => {
    dismissMenu();
    actionOf[type](message);
  };

  return (
    <ChatMessageContextMenu
      alignment={alignment}
      targetCoords={targetCoords}
      boundCoords={boundary}
      onClose={dismissMenu}
    >
      {menuItems.map((item) => (
        <ChatMessageContextMenuItem key={item.type} {...item} onPress={choose} />
      ))}
    </ChatMessageContextMenu>
  );
};
