import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

export const PreviewCellText = (text: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  return <Typography.Text medium size={rpx(14)} lineHeight={rpx(20)} color={Colors.Black} {...text} />;
};
