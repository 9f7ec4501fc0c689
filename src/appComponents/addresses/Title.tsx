import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

/** The heading of a section in an address form. */
export const Title = ({ text }: { text: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.H3 role="heading" mt={rpx(8)} mb={rpx(12)}>
      {text}
    </Typography.H3>
  );
};
