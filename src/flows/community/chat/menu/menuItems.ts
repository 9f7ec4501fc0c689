import type { ComponentType } from 'react';
import { CopyIcon, ProfileIcon, ReplyIcon, ReportIcon } from '@/components/icons/lineIcons';
import type { IconProps } from '@/components/icons/useSvgProps';
import {
  type ChatMessage,
  ChatMessageType,
  MsgSendStatus,
  SystemMessageType,
} from '@/domain/chat/ChatMessage';
import { ResendIcon, TrashIcon } from '@/flows/community/chat/chatIcons';

const kChatMenuItems = {
  copy: { title: 'Copy', icon: CopyIcon },
  reply: { title: 'Reply', icon: ReplyIcon },
  report: { title: 'Report', icon: ReportIcon },
  profile: { title: 'Profile', icon: ProfileIcon },
  resend: { title: 'Resend', icon: ResendIcon },
  remove: { title: 'Remove', icon: TrashIcon },
};

export type ChatMenuItemType = keyof typeof kChatMenuItems;

export interface ChatMenuItem {
  type: ChatMenuItemType;
  title: string;
  icon: ComponentType<IconProps>;
  disabled: boolean;
}

const item = (type: ChatMenuItemType, isEnabled: boolean): ChatMenuItem => ({
  type,
  ...kChatMenuItems[type],
  disabled: !isEnabled,
});

/** The entries of a message's long-press menu, in order. */
export const menuItemsFor = (
  { type, content, sendStatus }: ChatMessage,
  { isOwn, isJoined }: { isOwn: boolean; isJoined: boolean },
) => {
  const isSystem = type === ChatMessageType.SystemMessage;
  const isNotice = isSystem && content.type === SystemMessageType.Text;
  const isTextOrPicture = type === ChatMessageType.Text || type === ChatMessageType.Picture;
  return [
    item('reply', !isSystem),
    item('copy', isTextOrPicture || isNotice),
    item('profile', !isOwn),
    item('report', !isOwn && (isTextOrPicture || type === ChatMessageType.Video)),
    ...(sendStatus === MsgSendStatus.fail ? [item('resend', isJoined), item('remove', true)] : []),
  ];
};
