import type { CreateTippingOrderDto } from '@/api/models/money';
import type { TippingOrder } from '@/domain/tips/TippingOrder';
import { cloud } from '@/services/cloud';
import { payOnce } from '@/services/rest/payOnce';

export const sendTipOnce = (
  { tipId, tipperId, recipientId, total }: CreateTippingOrderDto,
  send: () => Promise<unknown>,
) => {
  const sameTips = cloud
    .firestore()
    .collection<TippingOrder>('tippingOrders')
    .where('tipperId', '==', tipperId)
    .where('recipientId', '==', recipientId)
    .where('priceComponents.total', '==', total);
  return payOnce(`${tipperId}/${tipId}/${total}`, sameTips, send);
};
