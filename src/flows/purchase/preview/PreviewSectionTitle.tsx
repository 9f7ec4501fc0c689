import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

interface PreviewSectionTitleProps extends Omit<TypographyProps, 'mt' | 'mr' | 'mb'> {
  /** In design units, like `mr` and `mb`. */
  mt?: number;
  mr?: number;
  mb?: number;
}

export const PreviewSectionTitle = ({ mt = 10, mr = 0, mb = 5, ...text }: PreviewSectionTitleProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text
      semiBold
      size={rpx(14)}
      lineHeight={rpx(20)}
      color={Colors.Black}
      mt={rpx(mt)}
      mr={rpx(mr)}
      mb={rpx(mb)}
      {...text}
    />
  );
};
