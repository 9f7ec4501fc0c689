import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/components/images/Image';

type LiveGradientContainerProps = PropsWithChildren<{
  conicGradient?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

const conicPicture = require('@assets/badges/live-conic-bg-100x100.png');

/** The background of badges for live shows of followed sellers. */
export const LiveGradientContainer = ({ conicGradient, style, children }: LiveGradientContainerProps) =>
  conicGradient ? (
    <View style={[styles.conic, style]}>
      <Image source={conicPicture} contentFit="fill" style={StyleSheet.absoluteFill} />
      {children}
    </View>
  ) : (
    <LinearGradient
      colors={['#FC3440', '#E462EB']}
      locations={[0.39, 0.997]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[styles.linear, style]}
    >
      {children}
    </LinearGradient>
  );

const styles = StyleSheet.create({
  conic: { borderRadius: 30, overflow: 'hidden' },
  linear: { borderRadius: 12, overflow: 'hidden' },
});
