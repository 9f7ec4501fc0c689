import { memo } from 'react';
import { Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { avatarThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { Colors } from '@/components/look/Colors';
import { containerCss } from '@/components/look/containerCss';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { LiveGradientContainer } from './LiveGradientContainer';
import { LiveShadowFadeInAnimation } from './LiveShadowFadeInAnimation';
import { boxShadow } from './liveShadows';

export interface LiveShowBadgeProps {
  children?: string;
  shadowStyle?: 'animated' | 'persist' | 'none';
  /** The viewer follows the seller. */
  isFollowing?: boolean;
  conicGradient?: boolean;
  avatar?: string | null;
  /** For the badge's position; its look is in `contentStyle`. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

const withoutGlow = safeMarkDevFlag(false);

export const LiveShowBadge = memo(
  ({
    children = 'LIVE',
    shadowStyle = 'animated',
    isFollowing = false,
    conicGradient = false,
    avatar,
    style,
    textStyle,
    contentStyle,
  }: LiveShowBadgeProps) => {
    const theme = useTheme();
    const background = { backgroundColor: theme.colors.primaryLightColor };
    const look = [containerCss, shadowStyle === 'persist' && boxShadow(theme), contentStyle];
    const content = (
      <>
        {avatar && <KesImage uri={avatar} resizeTo={avatarThumbnail} style={styles.avatar} />}
        <Typography.Label
          bold
          color={isFollowing && !conicGradient ? Colors.White : Colors.Black}
          style={[styles.label, textStyle]}
        >
          {children}
        </Typography.Label>
      </>
    );
    const pill = isFollowing ? (
      <LiveGradientContainer conicGradient={conicGradient} style={look}>
        {content}
      </LiveGradientContainer>
    ) : (
      <View style={[background, look]}>{content}</View>
    );
    if (!withoutGlow && (shadowStyle === 'animated' || Platform.OS !== 'android'))
      return (
        <LiveShadowFadeInAnimation gradient={isFollowing} conicGradient={conicGradient} style={style}>
          {pill}
        </LiveShadowFadeInAnimation>
      );
    return <View style={[!isFollowing && [styles.plainHolder, background], style]}>{pill}</View>;
  },
);

const styles = StyleSheet.create({
  avatar: {
    width: 20,
    height: 20,
    borderRadius: 10,
    marginLeft: -11,
    marginRight: 10,
    backgroundColor: Colors.White,
  },
  label: { zIndex: 1 },
  plainHolder: { borderRadius: 30 },
});
