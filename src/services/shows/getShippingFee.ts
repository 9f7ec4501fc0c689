import {
  combineLatest,
  exhaustMap,
  map,
  type Observable,
  of,
  startWith,
  switchMap,
  takeWhile,
  timer,
} from 'rxjs';
import type { Address } from '@/domain/address/Address';
import { addressEqual } from '@/domain/address/addressEqual';
import { OrderGroupStatus } from '@/domain/enums/orders';
import type { Listing } from '@/domain/listing/Listing';
import type { Order } from '@/domain/order/Order';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { cloud, collectionDataWithId, docDataWithIdOrNull } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { currentUserReadonlyProfile$ } from '@/services/session/currentUserReadonlyProfile$';
import { eventShowQuery, storeDoc } from './showDocuments';

/** The delay before the default fee is requested again, in ms. Without the fee, a host can't send an item. */
const RETRY = 3000;

const fetchMarketFee = async () => {
  await cloud.remoteConfig.fetchAndActivate();
  return cloud.remoteConfig.getNumber('goshippo_shipping_fee');
};

/** The marketplace's default shipping fee. Null until it can be fetched. */
const getGoshippoShippingFee = () =>
  backInTouch$.pipe(
    startWith(undefined),
    // Start over when the connection is back: a request from before may take a minute to fail.
    switchMap(() => timer(0, RETRY).pipe(exhaustMap(() => fetchMarketFee().catch(onErrorIgnore)))),
    map((fee) => fee ?? null),
    takeWhile((fee) => fee === null, true),
  );

const eventWideShippingFee$ = (eventId: string) =>
  docDataWithIdOrNull(eventShowQuery(eventId)).pipe(map((event) => event?.shippingFee));

/** The signed-in buyer's parcels that this seller has not labelled yet. */
const myRecentOrdersFromSeller = (sellerId: string) =>
  currentUserId$.pipe(
    switchMap((buyerId) =>
      buyerId
        ? collectionDataWithId(
            cloud
              .firestore()
              .collection<Order>('orders')
              .where('sellerId', '==', sellerId)
              .where('buyerId', '==', buyerId)
              .where('orderGroupStatus', '==', OrderGroupStatus.Open)
              .where('shippingLabelStatus.noLabel', '==', true),
          )
        : of([]),
    ),
  );

/** Whether the buyer has an open order to the same address: a further item then joins that parcel. */
const canIGetFreeShipping = (sellerId: string, address: Address) =>
  myRecentOrdersFromSeller(sellerId).pipe(
    map((orders) => orders.some(({ shippingAddress }) => addressEqual(address)(shippingAddress))),
  );

/**
 * The shipping fee that a buyer pays for a listing. The most specific setting wins, even if it is 0. Null while the
 * marketplace's default fee applies but can't be fetched.
 */
export const getShippingFee = (
  { requireShipping, shippingFee }: Pick<Listing, 'requireShipping' | 'shippingFee'>,
  sellerId: string | undefined,
  address: Address | undefined,
  eventId: string | undefined,
): Observable<number | null> => {
  if (!requireShipping) return of(0);
  if (typeof shippingFee === 'number') return of(shippingFee);
  if (!sellerId) return getGoshippoShippingFee();
  return combineLatest([
    address ? canIGetFreeShipping(sellerId, address) : of(false),
    docDataWithIdOrNull(storeDoc(sellerId)),
    eventId ? eventWideShippingFee$(eventId) : of(undefined),
    currentUserReadonlyProfile$,
  ]).pipe(
    map(([isFree, store, eventFee, me]) => {
      if (isFree) return 0;
      const ownRate = me?.features?.shippoPlatform ? me.shippingPrice : undefined;
      return store?.shippingFee ?? eventFee ?? ownRate ?? store?.adjustedKestrixShippingFee;
    }),
    // Fetch the default fee only if it's needed: on a bad connection that takes a minute to fail.
    switchMap((fee) => (typeof fee === 'number' ? of(fee) : getGoshippoShippingFee())),
  );
};
