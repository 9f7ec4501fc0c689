import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { useFieldColors } from './useFieldColors';

/** The line that says what is wrong with a field. */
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
