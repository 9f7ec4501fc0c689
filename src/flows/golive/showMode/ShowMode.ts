/** How buyers can receive what they buy in a show, as chosen by the seller. */
export enum ShowMode {
  Shipping = 0,
  Pickup = 1,
  ShippingPickup = 2,
}

export interface ShowModeInfo {
  title: string;
  /** May contain placeholders such as "${name}". */
  description: string;
  isDefault?: boolean;
}
export type ShowModeWithInfo = ShowModeInfo & { mode: ShowMode };

/* biome-ignore-start lint/suspicious/noTemplateCurlyInString: filled in by the page that shows them */
const infos: Record<ShowMode, ShowModeInfo> = {
  [ShowMode.Shipping]: {
    title: 'Shipping',
    description: 'Customers can only get purchased items by shipping.',
  },
  [ShowMode.Pickup]: {
    title: 'Pickup',
    description: 'Customers can only pick up purchased from this address: ${pickupAddress}',
  },
  [ShowMode.ShippingPickup]: {
    title: 'Pickup + Shipping',
    isDefault: true,
    description:
      'Customer can get purchased items by shipping or pick them up from this address: ${pickupAddress}',
  },
};
/* biome-ignore-end lint/suspicious/noTemplateCurlyInString: filled in by the page that shows them */

export const getShowModeInfo = (mode: ShowMode): ShowModeInfo => ({ ...infos[mode] });

export const getSupportedShowModes = (isPickupEnabled: boolean): ShowMode[] =>
  isPickupEnabled ? [ShowMode.Shipping, ShowMode.ShippingPickup, ShowMode.Pickup] : [ShowMode.Shipping];

export const getSupportedShowModesWithInfo = (isPickupEnabled: boolean): ShowModeWithInfo[] =>
  getSupportedShowModes(isPickupEnabled).map((mode) => ({ mode, ...getShowModeInfo(mode) }));
