import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';

export const buyerStatsHandlers: Handlers = {
  searchApiControllerGetBuyerStatsForGivenStore: ({ params: { storeId, buyerId }, me, market }) => {
    const { documents } = market;
    if (![storeId, buyerId].includes(requireUser(me).uid))
      refuse('PERMISSION_DENIED', 'Only this buyer and this seller can see these numbers.');
    const orders = documents.list('orders', {
      where: [
        ['buyerId', '==', buyerId],
        ['sellerId', '==', storeId],
      ],
    });
    const viewedShows = documents
      .list('liveStreams', { where: [['primary.userId', '==', storeId]] })
      .filter(({ id }) => documents.has(`liveStreams/${id}/viewers/${buyerId}`));
    return { orders: orders.length, viewedShows: viewedShows.length };
  },
};
