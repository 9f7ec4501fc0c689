import type { PickupAddress } from '@/api/models/records';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useTheme } from '@/components/look/useTheme';
import { formatAddress } from '@/domain/address/textsOfAddress';
import { OrderNumber } from '@/flows/purchase/summary/OrderNumber';
import { ShoppingBagsPicture } from './drawings';
import { highlighting } from './highlighting';
import { PurchaseResult, type PurchaseResultProps } from './PurchaseResult';

interface PickupPurchaseSuccessResultProps extends PurchaseResultProps {
  pickupAddress?: PickupAddress;
  isNotificationEnabled?: boolean;
  /** In minutes. */
  openBoxTimeWindow?: number;
}

export const PickupPurchaseSuccessResult = ({
  pickupAddress,
  isNotificationEnabled = false,
  openBoxTimeWindow,
  footerStyle,
  ...shell
}: PickupPurchaseSuccessResultProps) => {
  const { rpx } = useResponsiveContext();
  const color = useTheme().colors.primaryDarkColor;
  const window = { text: `${openBoxTimeWindow || 30} minutes`, color };
  const place = { text: pickupAddress ? formatAddress(pickupAddress) : 'n/a', color };
  const note = pickupAddress?.pickupNote;
  const small = { size: rpx(12), lineHeight: rpx(18) };
  return (
    <PurchaseResult
      icon={<ShoppingBagsPicture />}
      isPickup
      footerShadow
      footerStyle={[{ paddingVertical: rpx(15) }, footerStyle]}
      {...shell}
    >
      {/* The buyer collects the order with this number, so it must not be below the fold. */}
      {shell.order && <OrderNumber order={shell.order} />}
      <PurchaseResult.TextContent {...small}>
        {highlighting`Sweet! Keep shopping for the next ${window} and we'll bundle all your purchases in one big bag for you.\n\n`}
        {isNotificationEnabled ? 'You will ' : 'Please allow notifications to '}
        {highlighting`receive a push notification when your order is ready to be picked up at ${place}.`}
      </PurchaseResult.TextContent>
      {note && (
        <PurchaseResult.TextContent {...small}>
          {highlighting`${'Store Notes:'}\n`}
          {note}
        </PurchaseResult.TextContent>
      )}
    </PurchaseResult>
  );
};
