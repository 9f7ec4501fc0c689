import { BlurView } from 'expo-blur';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTheme } from '@/components/look/useTheme';
import { BadgeText } from './BadgeText';
import { useBadgeStyle } from './useBadgeStyle';

const title = 'SOLD OUT';

export const SelloutBadge = memo(({ style }: { style?: StyleProp<ViewStyle> }) => (
  <BlurView tint="dark" intensity={80} style={[useBadgeStyle(), style, styles.clipped]}>
    <BadgeText color={useTheme().colors.primaryLightColor}>{title}</BadgeText>
  </BlurView>
));

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
