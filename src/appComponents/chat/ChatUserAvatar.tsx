import type { StyleProp, ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import type { ChatUser } from '@/domain/chat/ChatMessage';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';

/** The first letters of the first two words. */
export const initialsOf = (name = '') => {
  const [firstName, lastName] = name.split(' ');
  return profileDisplayTextForAvatarFallback({ firstName, lastName });
};

interface ChatUserAvatarProps {
  user: ChatUser;
  size: number;
  /** The height of the initials, as a part of `size`. */
  initialsScale?: number;
  style?: StyleProp<ViewStyle>;
}

export const ChatUserAvatar = ({ user, size, initialsScale = 1 / 3, style }: ChatUserAvatarProps) => (
  <Avatar
    avatar={user.avatar}
    size={size}
    style={style}
    fallback={
      <DefaultAvatar
        displayName={initialsOf(user.name)}
        textStyle={{ fontSize: size * initialsScale, lineHeight: size * initialsScale * 1.2 }}
      />
    }
  />
);
