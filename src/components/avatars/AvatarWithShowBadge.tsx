import { format } from 'date-fns/format';
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { Image } from '@/components/images/Image';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { containerCss } from '@/components/look/containerCss';
import { Typography } from '@/components/look/Typography';
import type { Timestamp } from '@/domain/basics/Timestamp';
import { formatShowStartTime } from '@/domain/dates/formatShowStartTime';
import { Avatar } from './Avatar';
import { DefaultAvatar } from './DefaultAvatar';
import { RingShadowFadeInAnimation } from './RingShadowFadeInAnimation';

const conicPicture = require('@assets/badges/live-conic-bg-100x100.png');
const FOLLOWED = ['#FC3440', '#E462EB'] as const;
const FOLLOWED_GLOW = '#FF5CC0';
const RING_WIDTH = 4;
const BADGE_HEIGHT = 18;

interface ShowOnAvatar {
  /** Missing if the seller has no live and no upcoming show. */
  type?: 'liveShow' | 'upcomingShow';
  /** When the upcoming show begins. */
  startsAt?: Timestamp;
  isFollowing?: boolean;
  liveShowLabel?: string;
  upcomingTimeDisplayType?: 'timeOnly';
  userInterfaceStyle?: 'dark' | 'light';
  /** Marks the shows of followed sellers with all colours instead of a gradient from red to pink. */
  conicGradient?: boolean;
  badgeStyle?: StyleProp<ViewStyle>;
  badgeTextCss?: StyleProp<TextStyle>;
  badgeContentCss?: StyleProp<ViewStyle>;
}

interface AvatarWithShowBadgeProps extends ShowOnAvatar {
  avatar?: string | null;
  size: number;
  /** The initials to show if there is no picture. */
  fallbackDisplayName?: string;
  fallbackTextStyle?: StyleProp<TextStyle>;
  selected?: boolean;
  borderWidth?: number;
  borderColor?: string | readonly [string, string];
  badgeContainerCss?: StyleProp<ViewStyle>;
  /** Names the user or page that a press opens. */
  'aria-label'?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const Badge = ({
  type,
  startsAt,
  isFollowing,
  liveShowLabel,
  upcomingTimeDisplayType,
  userInterfaceStyle,
  conicGradient,
  badgeStyle,
  badgeTextCss,
  badgeContentCss,
}: ShowOnAvatar) => {
  const { rpx } = useResponsiveContext();
  const text = { fontSize: rpx(9), lineHeight: rpx(12) };
  const pill = {
    minHeight: rpx(BADGE_HEIGHT),
    borderRadius: rpx(BADGE_HEIGHT / 2),
    paddingHorizontal: rpx(8),
  };
  if (type === 'liveShow')
    return (
      <LiveShowBadge
        isFollowing={isFollowing}
        conicGradient={conicGradient}
        style={badgeStyle}
        textStyle={[text, badgeTextCss]}
        contentStyle={[pill, badgeContentCss]}
      >
        {liveShowLabel}
      </LiveShowBadge>
    );
  const start = startsAt?.toDate();
  const label =
    start && upcomingTimeDisplayType === 'timeOnly' ? format(start, 'h:mm a') : formatShowStartTime(start);
  if (!label) return null;
  const isDark = userInterfaceStyle === 'dark';
  return (
    <View style={[containerCss, pill, isDark ? styles.dark : styles.light, badgeStyle]}>
      <Typography.Label
        bold
        numberOfLines={1}
        color={isDark ? '#d9d9d9' : Colors.Black}
        style={[text, badgeTextCss]}
      >
        {label}
      </Typography.Label>
    </View>
  );
};

/** A seller's avatar, with a badge that shows "LIVE" or when the next show starts. */
export const AvatarWithShowBadge = memo(
  ({
    avatar,
    size,
    fallbackDisplayName,
    fallbackTextStyle,
    selected = false,
    borderColor,
    borderWidth,
    badgeContainerCss,
    'aria-label': label,
    onPress,
    style,
    ...show
  }: AvatarWithShowBadgeProps) => {
    const { rpx } = useResponsiveContext();
    const { type, isFollowing = false, conicGradient = true } = show;
    const isLive = type === 'liveShow';
    const hasRing = isLive || selected || (type === 'upcomingShow' && isFollowing);
    const ring = borderWidth ?? (hasRing ? rpx(RING_WIDTH) : 0);
    const isFollowedRing = isFollowing && !selected;
    const plainColor = selected || isLive ? Colors.Lime : 'transparent';
    const color = borderColor ?? (isFollowedRing ? FOLLOWED : plainColor);
    const disc = { width: size, height: size, borderRadius: size / 2, padding: ring };

    const picture = (
      <Avatar
        avatar={avatar}
        size={size - 2 * ring}
        fallback={
          <DefaultAvatar
            displayName={fallbackDisplayName}
            textStyle={[{ fontSize: size / 3, lineHeight: size * 0.4 }, fallbackTextStyle]}
          />
        }
      />
    );
    const framed =
      conicGradient && ring > 0 && isFollowedRing ? (
        <View style={[styles.disc, disc]}>
          <Image source={conicPicture} contentFit="fill" style={StyleSheet.absoluteFill} />
          {picture}
        </View>
      ) : (
        <LinearGradient
          colors={typeof color === 'string' ? [color, color] : color}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={[styles.disc, disc]}
        >
          {picture}
        </LinearGradient>
      );
    return (
      <TouchableOpacity
        accessibilityRole={onPress && 'button'}
        aria-label={label}
        disabled={!onPress}
        onPress={onPress}
        style={[style, styles.frame, { width: size, height: size }]}
      >
        {isLive && ring > 0 ? (
          <RingShadowFadeInAnimation
            imageSize={size}
            shadowColor={isFollowedRing ? FOLLOWED_GLOW : Colors.Lime}
            shadowBlurRadius={rpx(8)}
          >
            {framed}
          </RingShadowFadeInAnimation>
        ) : (
          framed
        )}
        {type && (
          <View
            style={[
              styles.badge,
              { height: rpx(BADGE_HEIGHT), bottom: -rpx(BADGE_HEIGHT / 2) },
              badgeContainerCss,
            ]}
          >
            <Badge {...show} conicGradient={conicGradient} />
          </View>
        )}
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  frame: { borderRadius: 0, borderWidth: 0 },
  disc: { overflow: 'hidden' },
  badge: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: '#262626' },
  light: { backgroundColor: '#d9d9d9' },
});
