import { BlurView } from 'expo-blur';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { BadgeText } from './BadgeText';
import { useBadgeStyle } from './useBadgeStyle';

/** The price before the sale. */
export const OriginalPrice = memo(({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const maxWidth = rpx(113, { round: true });
  return (
    <BlurView tint="dark" intensity={80} style={[useBadgeStyle(), { maxWidth }, style, styles.clipped]}>
      <BadgeText numberOfLines={1} decorationLine="line-through" decorationColor={Colors.White}>
        {text}
      </BadgeText>
    </BlurView>
  );
});

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
