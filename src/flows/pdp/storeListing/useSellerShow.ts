import { useMemo } from 'react';
import { catchError, combineLatest, finalize, first, of } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { storeQuery$ } from '@/services/shows/storeQuery$';
import { startStep } from './startStep';

/** The store as a `CurrentShow`, so that buying works as in a show. Has only the seller's id until it is loaded. */
export const useSellerShow = (storeId: string) => {
  const known = useLocalObservable(
    () =>
      combineLatest([userProfile$(storeId), storeQuery$(storeId)]).pipe(
        first(),
        finalize(startStep('loading seller and store data')),
        catchError((failure) => {
          onErrorIgnore(failure);
          return of(undefined);
        }),
      ),
    [storeId],
  );
  return useMemo(() => {
    const [seller, store] = known ?? [{ id: storeId }, { id: storeId } as Store];
    return CurrentShow.Seller.create(seller, store, { scene: 'seller-profile' });
  }, [known, storeId]);
};
