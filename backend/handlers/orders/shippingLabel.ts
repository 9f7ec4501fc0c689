import { OrderGroupStatus } from '@/domain/enums/orders';
import { newId } from '@/wire/paths';

/** Returns the fields that the label service adds to the orders of a parcel. `address` turns a path into a full URL. */
export const labelOf = (address: (path: string) => string, orderNumber: number) => {
  const key = newId();
  return {
    orderGroupStatus: OrderGroupStatus.Fulfilling,
    shippingLabelStatus: { generated: true },
    shipment: {
      key,
      labelUrl: address(`/papers/${key}/label.pdf`),
      trackingNumber: `GP7310${orderNumber * 7919}`,
    },
    packingSlip: { slipUrl: address(`/papers/${key}/slip.pdf`) },
  };
};

export const trackingRecordOf = ({ shipment }: ReturnType<typeof labelOf>) => ({
  trackingNumber: shipment.trackingNumber,
  trackingUrlProvider: 'Ground Parcel',
  isRemoved: false,
});
