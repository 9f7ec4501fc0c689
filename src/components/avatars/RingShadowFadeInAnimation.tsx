import { colord } from 'colord';
import type { PropsWithChildren } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PulsingGlow } from '@/components/badges/PulsingGlow';
import { dropShadow } from '@/components/layout/dropShadow';
import { useTheme } from '@/components/look/useTheme';

export interface RingGlow {
  shadowColor?: string;
  shadowOpacity?: number;
  shadowBlurRadius?: number;
}

type RingShadowFadeInAnimationProps = PropsWithChildren<
  RingGlow & {
    imageSize: number;
    /** How long each fade takes, in milliseconds. */
    duration?: number;
    style?: StyleProp<ViewStyle>;
  }
>;

/** A pulsing glow around the avatar of a seller who is on air. */
export const RingShadowFadeInAnimation = ({
  imageSize,
  shadowColor,
  shadowOpacity = 1,
  shadowBlurRadius = 20,
  duration,
  style,
  children,
}: RingShadowFadeInAnimationProps) => {
  const { primaryLightColor } = useTheme().colors;
  if (Platform.OS === 'android') return children;
  const disc: ViewStyle = {
    width: imageSize,
    height: imageSize,
    marginTop: -imageSize / 2,
    marginLeft: -imageSize / 2,
    borderRadius: imageSize / 2,
    backgroundColor: primaryLightColor,
  };
  const color = colord(shadowColor ?? primaryLightColor);
  const glow = dropShadow(0, 0, shadowBlurRadius, color.alpha(color.alpha() * shadowOpacity).toRgbString());
  return (
    <View style={style}>
      <PulsingGlow duration={duration} style={[styles.centred, disc, glow]} />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ centred: { position: 'absolute', top: '50%', left: '50%' } });
