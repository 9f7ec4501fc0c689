import type { StyleProp, ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import type { ChatUser } from '@/domain/chat/ChatMessage';
import { useUserProfile } from '@/services/session/useUserProfile';

interface ChatUserAvatarProps {
  user: ChatUser;
  size: number;
  /** The font size of the initials, as a fraction of `size`. */
  initialsScale?: number;
  style?: StyleProp<ViewStyle>;
}

interface InitialsProps {
  userId: string;
  size: number;
}

/** A `ChatUser` has no first and last name, so the initials come from the user's profile. */
const Initials = ({ userId, size }: InitialsProps) => (
  <DefaultAvatar
    profile={useUserProfile(userId, null)}
    textStyle={{ fontSize: size, lineHeight: size * 1.2 }}
  />
);

export const ChatUserAvatar = ({ user, size, initialsScale = 1 / 3, style }: ChatUserAvatarProps) => (
  <Avatar
    avatar={user.avatar}
    size={size}
    style={style}
    fallback={<Initials userId={user.userId} size={size * initialsScale} />}
  />
);
