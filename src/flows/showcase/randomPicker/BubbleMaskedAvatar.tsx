import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import type { Profile } from '@/domain/profile/Profile';

interface BubbleMaskedAvatarProps {
  profile: Partial<Profile>;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** An avatar in a soap bubble. */
export const BubbleMaskedAvatar = ({ profile, size, style }: BubbleMaskedAvatarProps) => {
  const rim = `inset 0 ${size * 0.04}px ${size * 0.16}px rgba(255, 255, 255, 0.75)`;
  const shade = `inset 0 ${-size * 0.03}px ${size * 0.1}px rgba(121, 76, 245, 0.35)`;
  return (
    <Avatar
      avatar={profile.avatar}
      size={size}
      style={[styles.bubble, style]}
      fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: size / 4, lineHeight: size / 3 }} />}
      mask={
        <View style={[StyleSheet.absoluteFill, { borderRadius: size / 2, boxShadow: `${rim}, ${shade}` }]}>
          <View style={[styles.glint, { borderRadius: size }]} />
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  bubble: { backgroundColor: 'rgba(255, 255, 255, 0.35)' },
  glint: {
    position: 'absolute',
    left: '17%',
    top: '12%',
    width: '24%',
    height: '10%',
    backgroundColor: 'rgba(255, 255, 255, 0.55)',
    transform: [{ rotate: '-28deg' }],
  },
});
