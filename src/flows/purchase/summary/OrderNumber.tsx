import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';

export const OrderNumber = ({ order }: { order: CreatedOrder }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text semiBold size={rpx(14)} align="center">
      {`Your Order# ${order.orderNumber ?? ''}`}
    </Typography.Text>
  );
};
