import { Colors } from '@/components/look/Colors';
import type { Theme } from '@/components/look/theme';
import type { OrderPickupStatus, OrderStatus } from '@/domain/enums/orders';

const orderColors: Record<OrderStatus, string> = {
  created: Colors.Blue,
  completed: Colors.Green,
  canceled: Colors.Orange2,
};
const pickupColors: Partial<Record<OrderPickupStatus, string>> = {
  processing: Colors.Orange,
  packed: Colors.Magenta,
  completed: Colors.Green,
};

/** The colour of an order's status. For a pickup, only `pickupStatus` counts. */
export const matchStatusColor = (
  { colors }: Theme,
  status: OrderStatus | undefined,
  pickupStatus?: OrderPickupStatus | null,
) => {
  if (!pickupStatus) return (status && orderColors[status]) ?? colors.primaryDarkColor;
  if (pickupStatus === 'open' || pickupStatus === 'new') return colors.primaryDarkColor;
  return pickupColors[pickupStatus] ?? Colors.Gray2;
};
