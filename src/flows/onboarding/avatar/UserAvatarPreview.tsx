import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { Typography } from '@/components/look/Typography';

interface AvatarPlaceholderProps {
  size: number;
  userNameInitials: string;
  style?: StyleProp<ViewStyle>;
}

const AvatarPlaceholder = ({ size, userNameInitials, style }: AvatarPlaceholderProps) => (
  <View style={[styles.placeholder, { width: size, height: size, borderRadius: size / 2 }, style]}>
    <Typography.Text bold color="white" size={size / 2.4} lineHeight={size / 2}>
      {userNameInitials}
    </Typography.Text>
  </View>
);

interface UserAvatarPreviewProps extends AvatarPlaceholderProps {
  avatar?: string;
}

/** The picture in a white ring; the initials while there is none. */
export const UserAvatarPreview = ({ avatar, ...frame }: UserAvatarPreviewProps) =>
  avatar ? (
    <Avatar
      avatar={avatar}
      size={frame.size}
      style={[styles.ring, { borderWidth: frame.size / 18 }, frame.style]}
    />
  ) : (
    <AvatarPlaceholder {...frame} />
  );

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#8C8C8C' },
  ring: { borderColor: 'white' },
});
