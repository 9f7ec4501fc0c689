import { ShippingMode } from '@/domain/enums/shows';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Listing } from '@/domain/listing/Listing';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import type { PurchaseContext } from './PurchaseContext';

interface ShippingOptions {
  giftReceiver?: PurchaseContext['giftReceiver'];
  /** The store's own modes, for a sale in its storefront. */
  preferredShippingModes?: ShippingMode[];
  defaultActiveShippingMode?: ShippingMode;
}

/** A newer server may return modes that this version of the app doesn't know. */
const isKnown = (mode: ShippingMode) => Object.values(ShippingMode).includes(mode);

/** The shipping modes that the buyer can choose from, and the one to begin with. Gifts are always shipped. */
export const getCurrentShowShippingModes = (
  show: CurrentShow,
  listing: Listing,
  { giftReceiver, preferredShippingModes, defaultActiveShippingMode }: ShippingOptions = {},
): Pick<PurchaseContext, 'shippingModes' | 'activeShippingMode' | 'isPickupOnly'> => {
  const isSentOnly = giftReceiver !== undefined || isKvrSourcedListing(listing);
  const shippingModes =
    preferredShippingModes?.filter(isKnown) ??
    (isSentOnly ? [ShippingMode.Shipping] : showInfo(show).shippingMethods);
  const isPickupOnly = shippingModes.length === 1 && shippingModes[0] === ShippingMode.Pickup;
  return {
    shippingModes,
    isPickupOnly,
    activeShippingMode:
      defaultActiveShippingMode ??
      (isPickupOnly && !giftReceiver ? ShippingMode.Pickup : ShippingMode.Shipping),
  };
};
