import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/components/look/useTheme';
import { LiveGradientContainer } from './LiveGradientContainer';
import { boxShadow, boxShadowForConicGradient, boxShadowForGradient } from './liveShadows';
import { PulsingGlow } from './PulsingGlow';

type LiveShadowFadeInAnimationProps = PropsWithChildren<{
  gradient?: boolean;
  conicGradient?: boolean;
  /** How long each fade takes, in milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}>;

export const LiveShadowFadeInAnimation = ({
  gradient,
  conicGradient,
  duration,
  style,
  children,
}: LiveShadowFadeInAnimationProps) => {
  const theme = useTheme();
  const gradientShadow = conicGradient ? boxShadowForConicGradient : boxShadowForGradient;
  const glow = [
    styles.glow,
    { backgroundColor: theme.colors.primaryLightColor },
    gradient ? gradientShadow : boxShadow(theme),
  ];
  return (
    <View style={style}>
      <PulsingGlow duration={duration} style={glow}>
        {gradient && <LiveGradientContainer conicGradient={conicGradient} style={StyleSheet.absoluteFill} />}
      </PulsingGlow>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ glow: { ...StyleSheet.absoluteFill, borderRadius: 12 } });
