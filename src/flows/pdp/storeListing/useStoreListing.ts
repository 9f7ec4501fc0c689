import { useEffect, useReducer, useRef, useState } from 'react';
import { first } from 'rxjs';
import { useLeaveFailedPage } from '@/components/navigation/useLeaveFailedPage';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import type { Listing } from '@/domain/listing/Listing';
import { usePersistFn } from '@/services/async/usePersistFn';
import { docQuery, snapshotToDataWithId } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { storePublicListingQuery } from '@/services/listings/storePublicListingQuery';
import { startStep } from './startStep';

const debug = makeDebug('pdp');

/**
 * The current version of a storefront's listing, from the server. Until it is loaded, the one passed in. The returned
 * function fetches it again.
 */
export const useStoreListing = (storeId: string, listingId: string, passed: Listing | undefined) => {
  const [listing, setListing] = useState(passed);
  const goBack = useLeaveFailedPage();
  const leave = usePersistFn((message: string) => {
    showAlert(message);
    goBack();
  });
  // The caller already knows that the product is not for sale, for example from an old order: keep the page open.
  const isKnownToBeGone = Boolean(passed?.nonPurchasable);

  const [reads, readAgain] = useReducer((count: number) => count + 1, 0);
  useOnPageReturn(readAgain);
  const isSeen = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each further read may find another price or stock
  useEffect(() => {
    const hasRead = startStep('loading listing data');
    // Without a connection, `get` would fail. A listener waits for the connection.
    const reading = docQuery(storePublicListingQuery(storeId, listingId))
      .pipe(first(({ metadata }) => !metadata.fromCache))
      .subscribe({
        next: (snapshot) => {
          hasRead();
          if (snapshot.exists) {
            isSeen.current = true;
            setListing({ ...snapshotToDataWithId(snapshot), requireShipping: true });
          } else if (isSeen.current) setListing((last) => last && { ...last, nonPurchasable: true });
          else if (!isKnownToBeGone) leave('The product does not exist or inaccessible right now!');
        },
        error: (failure) => {
          debug.error('%s', failure);
          if (isSeen.current) return;
          leave(
            `An error occurred while loading the product. Please try again later. \n${errorMessage(failure)}`,
          );
        },
      });
    return () => reading.unsubscribe();
  }, [storeId, listingId, isKnownToBeGone, leave, reads]);
  return [listing, readAgain] as const;
};
