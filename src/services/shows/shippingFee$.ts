import { combineLatest, defer, map, type Observable, of } from 'rxjs';
import type { Listing } from '@/domain/listing/Listing';
import { cloud, docDataWithIdOrNull } from '@/services/cloud';
import { currentUserReadonlyProfile$ } from '@/services/session/currentUserReadonlyProfile$';
import { eventShowQuery, storeDoc } from './showDocuments';

/** What a parcel costs where nobody says otherwise. */
const marketFee$ = defer(async () => {
  await cloud.remoteConfig.fetchAndActivate();
  return cloud.remoteConfig.getNumber('goshippo_shipping_fee');
});

/** What the shipping of a listing costs its receiver: the closest word on it holds. Free is a word, too. */
export const shippingFee$ = (
  { requireShipping, shippingFee }: Pick<Listing, 'requireShipping' | 'shippingFee'>,
  sellerId: string | undefined,
  eventId: string | undefined,
): Observable<number> => {
  if (!requireShipping) return of(0);
  if (typeof shippingFee === 'number') return of(shippingFee);
  if (!sellerId) return marketFee$;
  return combineLatest([
    docDataWithIdOrNull(storeDoc(sellerId)),
    eventId ? docDataWithIdOrNull(eventShowQuery(eventId)) : of(null),
    currentUserReadonlyProfile$,
    marketFee$,
  ]).pipe(
    map(([store, event, me, marketFee]) => {
      const ownRate = me?.features?.shippoPlatform ? me.shippingPrice : undefined;
      return (
        store?.shippingFee ?? event?.shippingFee ?? ownRate ?? store?.adjustedKestrixShippingFee ?? marketFee
      );
    }),
  );
};
