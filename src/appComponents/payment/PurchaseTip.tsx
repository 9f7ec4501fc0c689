import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const PurchaseTip = ({ tips }: { tips?: string }) => {
  const { rpx } = useResponsiveContext();
  if (!tips) return null;
  return (
    <Typography.Text align="center" size={rpx(12)} color={Colors.Gray2}>
      {tips}
    </Typography.Text>
  );
};
