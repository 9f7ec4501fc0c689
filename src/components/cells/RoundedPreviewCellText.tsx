import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

export const RoundedPreviewCellText = ({ isError, ...text }: TypographyProps & { isError?: boolean }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text
      medium
      size={rpx(12)}
      lineHeight={rpx(18)}
      color={isError ? '#FC344D' : '#4a4a4a'}
      numberOfLines={1}
      {...text}
    />
  );
};
