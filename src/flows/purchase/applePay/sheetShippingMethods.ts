import { ShippingMode } from '@/domain/enums/shows';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import type { ApplePayShippingMethod } from '@/services/native/bridgeTypes';

export const shippingMethod = (
  mode: ShippingMode,
  { isPickupOnly, fees }: Pick<PurchaseContext, 'isPickupOnly' | 'fees'>,
): ApplePayShippingMethod => {
  const isPickup = mode === ShippingMode.Pickup;
  return {
    id: mode,
    label: isPickup ? 'via Pickup' : 'via Shipping',
    finalized: true,
    amount: isPickup ? 0 : (fees?.shippingFee ?? 0),
    detail: isPickupOnly ? '🛍 This item is for pickup only' : undefined,
  };
};

/** The shipping modes that the sheet offers, the selected one first. */
export const supportedShippingModesWithActiveFirst = ({
  giftReceiver,
  activeShippingMode,
  shippingModes,
}: Pick<PurchaseContext, 'giftReceiver' | 'activeShippingMode' | 'shippingModes'>): ShippingMode[] => {
  if (giftReceiver) return [ShippingMode.Shipping];
  const modes = [ShippingMode.Shipping, ShippingMode.Pickup];
  if (activeShippingMode === ShippingMode.Pickup) modes.reverse();
  return modes.filter((mode) => shippingModes.includes(mode));
};
