import { listGroup, listOrders, type StoredOrder } from '@backend/handlers/orders/storedOrders';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { AddressItem } from '@/api/models/records';
import { linesOfAddress, nameOnAddress } from '@/domain/address/textsOfAddress';
import { type Mark, onePagePdf } from './onePagePdf';

const block = (lines: string[], x: number, y: number, size: number): Mark[] =>
  lines.map((text, index) => ({ text, x, y: y + index * size * 1.35, size, bold: index === 0 }));

const addressLines = (address: AddressItem | undefined) =>
  address ? [nameOnAddress(address), ...linesOfAddress(address)] : [];

/** A shipping label of four by six inches. Its bar code is only a decoration, as no carrier will scan it. */
const label = (order: StoredOrder, sender: AddressItem | undefined) => {
  const number = order.shipment?.trackingNumber ?? '';
  const rule = (y: number) => ({ x: 0, y, width: 288, height: 2 });
  const bars = [...number.padEnd(48, number)].map((letter, index) => ({
    x: 24 + index * 5,
    y: 300,
    width: 1 + (letter.charCodeAt(0) % 4),
    height: 70,
  }));
  return onePagePdf(288, 432, [
    ...block(['GROUND PARCEL', 'Sample label, not valid for shipping'], 24, 36, 13),
    rule(70),
    ...block([order.seller?.storeFrontName ?? '', ...addressLines(sender).slice(1)], 24, 96, 9),
    { text: 'SHIP TO', x: 24, y: 176, size: 9 },
    ...block(addressLines(order.shippingAddress), 24, 198, 15),
    rule(276),
    ...bars,
    ...block([number, `Order ${order.orderNumber}`], 24, 392, 11),
  ]);
};

/** A letter-size page that lists all that goes into the parcel. */
const packingSlip = (order: StoredOrder, group: StoredOrder[]) =>
  onePagePdf(612, 792, [
    ...block([order.seller?.storeFrontName ?? '', `Packing slip for order ${order.orderNumber}`], 54, 80, 18),
    ...block(addressLines(order.shippingAddress), 54, 160, 12),
    { x: 54, y: 220, width: 504, height: 1 },
    ...group.flatMap(({ quantity, listingSnapshot, variantId, orderNumber }, index): Mark[] => {
      const variant = listingSnapshot?.variants?.find(({ id }) => id === variantId);
      const name = [listingSnapshot?.name, variant?.name].filter(Boolean).join(', ');
      const line = { y: 250 + index * 24, size: 12 };
      return [
        { ...line, x: 54, text: `${quantity} x`, bold: true },
        { ...line, x: 90, text: name },
        { ...line, x: 520, text: `#${orderNumber}` },
      ];
    }),
  ]);

/** Stands in for the label service: "/papers/{key}/label.pdf" and "/papers/{key}/slip.pdf". */
export const createOrderPapers = (documents: Documents) => (path: string) => {
  const [, key = '', paper] = /^\/papers\/(\w+)\/(label|slip)\.pdf$/.exec(path) ?? [];
  const [found] = listOrders(documents, { where: [['shipment.key', '==', key]] });
  if (!found) return refuse('NOT_FOUND', `There is no file ${path}`);
  // The lists of orders also name a parcel after its first order.
  const group = listGroup(documents, found);
  const [order = found] = group;
  const sender = documents.get(`privateProfiles/${order.sellerId}`)?.sellerShippingAddress;
  const file =
    paper === 'label' ? label(order, sender as AddressItem | undefined) : packingSlip(order, group);
  return new Response(file, { headers: { 'content-type': 'application/pdf' } });
};
