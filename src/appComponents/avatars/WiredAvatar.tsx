import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AnimationShadowRing } from '@/components/avatars/AnimationShadowRing';
import { Avatar } from '@/components/avatars/Avatar';
import { avatarImageSizeConsts } from '@/components/avatars/avatarImageSizeConsts';
import { BorderRing } from '@/components/avatars/BorderRing';
import { PlainRing } from '@/components/avatars/PlainRing';
import type { RingGlow } from '@/components/avatars/RingShadowFadeInAnimation';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { WiredAvatarDefaultAvatar } from './WiredAvatarDefaultAvatar';

interface WiredAvatarProps {
  avatar?: string | null;
  size: number | keyof typeof avatarImageSizeConsts;
  shape?: 'circle' | 'square';
  /** Whether the seller is live or has a show coming up; decides the ring. */
  type?: 'live' | 'upcomingShow' | 'noShows';
  glow?: boolean | RingGlow;
  fallback?: ReactNode;
  avatarFallbackToAppLogo?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A seller's picture, in a ring that shows whether the seller is live. */
export const WiredAvatar = ({
  avatar,
  size,
  shape,
  type,
  glow,
  fallback,
  avatarFallbackToAppLogo,
  style: ownStyle,
}: WiredAvatarProps) => {
  const { primaryLightColor } = useTheme().colors;
  const isSquare = shape === 'square';
  const style = [isSquare && styles.squareRing, ownStyle];
  const picture = (
    <Avatar
      avatar={avatar}
      shape={shape}
      style={isSquare && styles.square}
      size={typeof size === 'number' ? size : avatarImageSizeConsts[size]}
      fallback={fallback ?? (avatarFallbackToAppLogo ? <WiredAvatarDefaultAvatar /> : undefined)}
    />
  );
  if (type === 'live' && glow)
    return (
      <AnimationShadowRing shadowColor={primaryLightColor} {...(glow === true ? {} : glow)} style={style}>
        {picture}
      </AnimationShadowRing>
    );
  if (type === 'live' || type === 'noShows')
    return (
      <BorderRing borderColor={type === 'live' ? primaryLightColor : Colors.Gray4} style={style}>
        {picture}
      </BorderRing>
    );
  return <PlainRing style={style}>{picture}</PlainRing>;
};

const styles = StyleSheet.create({
  square: { borderWidth: 2, borderColor: 'gray' },
  squareRing: { borderRadius: 3 },
});
