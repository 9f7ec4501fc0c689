import { memo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

export const BadgeText = memo((text: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text bold size={rpx(10)} lineHeight={rpx(12)} color={Colors.White} align="center" {...text} />
  );
});
