import { netSalesOf } from '@backend/handlers/orders/orderSums';
import { getOrder } from '@backend/handlers/orders/storedOrders';
import { addToBalance } from '@backend/handlers/stores/payouts';
import type { Hub } from '@backend/hub/hub';
import type { Documents } from '@backend/market';
import { asapScheduler, observeOn } from 'rxjs';
import { OrderStatus } from '@/domain/enums/orders';

const order = /^orders\/(?<id>[^/]+)$/;

/** Moves a completed order from its seller's pending balance to the available one, once. */
export const creditSale = (documents: Documents, orderId: string) => {
  const sale = getOrder(documents, orderId);
  const credit = `creditedSales/${orderId}`;
  if (sale?.status !== OrderStatus.Completed || documents.has(credit)) return;
  const sellerId = String(sale.sellerId);
  const amount = netSalesOf(documents, [sale]);
  documents.set(credit, { sellerId, amount });
  addToBalance(documents, sellerId, amount);
};

export const creditCompletedSales = ({ documents }: Pick<Hub, 'documents'>) => {
  documents.commits$.pipe(observeOn(asapScheduler)).subscribe((paths) => {
    for (const path of paths) {
      const id = order.exec(path)?.groups?.id;
      if (id) creditSale(documents, id);
    }
  });
};
