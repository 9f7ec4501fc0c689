import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { useFieldColors } from './useFieldColors';

export const ErrorText = (props: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Label
      role="alert"
      color={useFieldColors().error}
      size={rpx(11)}
      lineHeight={rpx(15)}
      {...props}
    />
  );
};
