import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Order, OrderMode } from '@/domain/order/Order';
import { getGiftingParties } from '@/domain/order/orderParties';
import { GiftThankYou } from '@/flows/orders/thankYou/GiftThankYou';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { GiftingParty } from './GiftingParty';

/** The other parties of a gift: its sender or receiver, and the seller. Renders nothing for other orders. */
export const GiftInfoView = ({ mode, order }: { mode: OrderMode; order: Order }) => {
  const { rpx } = useResponsiveContext();
  const parties = getGiftingParties(mode, useCurrentUserId(), order);
  if (!parties.length) return null;
  return (
    <View style={{ gap: rpx(5) }}>
      {parties.map((party) => (
        <GiftingParty key={party.role} {...party}>
          <GiftThankYou order={order} party={party.role} />
        </GiftingParty>
      ))}
    </View>
  );
};
