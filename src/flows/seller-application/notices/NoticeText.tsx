import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

/** Tells the seller what to do in the dashboard. */
export const NoticeText = (text: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text
      semiBold
      size={rpx(14)}
      lineHeight={rpx(18)}
      align="center"
      color={Colors.Gray7}
      alignSelf="stretch"
      {...text}
    />
  );
};
