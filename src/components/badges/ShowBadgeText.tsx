import { StyleSheet } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

/** White text without a background: its shadow keeps it legible on light pictures. */
export const ShowBadgeText = ({ fontSize, style, ...text }: TypographyProps & { fontSize?: number }) => {
  const { rpx } = useResponsiveContext();
  const size = fontSize ?? rpx(12);
  return (
    <Typography.Label
      color={Colors.White}
      size={size}
      lineHeight={size * 1.2}
      {...text}
      style={[styles.shadow, style]}
    />
  );
};

const styles = StyleSheet.create({
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.55)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 5,
  },
});
