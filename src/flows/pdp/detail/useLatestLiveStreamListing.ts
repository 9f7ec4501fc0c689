import { catchError, distinctUntilChanged, EMPTY, map, of, startWith, tap } from 'rxjs';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import type { Listing } from '@/domain/listing/Listing';
import { usePersistFn } from '@/services/async/usePersistFn';
import { snapshotToDataWithId } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const momentOf = (value: unknown) => {
  if (value instanceof Date) return value.getTime();
  const isTimestamp = typeof value === 'object' && value !== null && 'toMillis' in value;
  return isTimestamp && typeof value.toMillis === 'function' ? value.toMillis() : undefined;
};
const sameMoment = (a: unknown, b: unknown) => {
  const moment = momentOf(a);
  return moment === undefined ? undefined : moment === momentOf(b);
};
/** Every snapshot has new timestamp objects, so these are compared by their time. */
const areListingsEqual = (a: Listing, b: Listing) => isShallowEqual(a, b, sameMoment);

/**
 * The current version of a listing in a live show or its recording. Without a `liveStreamId`, the given listing.
 * Stays the same object while nothing changes, since a new one would trigger another order preview.
 */
export const useLatestLiveStreamListing = (
  listing: Listing,
  liveStreamId: string | undefined,
  /** Called with the show's own document, or with null once the show no longer sells the listing. */
  onLiveListing?: (live: Listing | null) => void,
): Listing => {
  const { listingFirestoreHelper } = useServiceFactory();
  const report = usePersistFn((live: Listing | null) => onLiveListing?.(live));
  return useLocalObservable(
    () =>
      liveStreamId
        ? listingFirestoreHelper.getLiveStreamListing(liveStreamId, listing.id).pipe(
            map((snapshot) => snapshot && snapshotToDataWithId(snapshot)),
            tap(report),
            map((live): Listing => ({ ...listing, ...live, requireShipping: true })),
            catchError((failure) => {
              onErrorIgnore(failure);
              return EMPTY;
            }),
            startWith(listing),
            distinctUntilChanged(areListingsEqual),
          )
        : of(listing),
    [listingFirestoreHelper, liveStreamId, listing],
    listing,
  );
};
