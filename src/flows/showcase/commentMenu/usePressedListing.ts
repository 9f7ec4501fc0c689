import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { Listing } from '@/domain/listing/Listing';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { rawListingToClientListing } from '@/services/converters/listings';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { storePublicListingQuery } from '@/services/listings/storePublicListingQuery';
import { liveStreamDoc } from '@/services/shows/showDocuments';
import { useActionMenu } from './ActionMenuContext';
import type { CommentListing } from './ExtendedComment';

const liveShowListingQuery = (liveStreamId: string, listingId: string) =>
  liveStreamDoc(liveStreamId).collection<Listing>('listings').doc(listingId);

/** The document of the listing as the show sells it now. */
const placeOf = (show: CurrentShow, listingId: string) => {
  const { liveStream, seller } = showInfo(show);
  if (liveStream) return liveShowListingQuery(liveStream.id, listingId);
  return seller && storePublicListingQuery(seller.id, listingId);
};

/** Opens the product of a comment: as it is sold now, or else as it was at the time of the comment. */
export const usePressedListing = (show: CurrentShow) => {
  const { actions } = useShowCaseContext();
  const { dismissActionMenu } = useActionMenu();
  const open = async ({ id, listing: remembered }: CommentListing) => {
    if (!id) return;
    const sold = (await placeOf(show, id)?.get())?.data();
    const found = sold ? { ...sold, id } : remembered;
    if (!found)
      return void showAlert(
        'This listing has been removed from the product catalog, thus is unavailable for view or purchase any more!',
      );
    const listing = rawListingToClientListing(found, { nonPurchasable: !sold });
    dismissActionMenu(true, () => actions.current?.present('_listingDetail', { listing }));
  };
  return usePersistFn((pressed: CommentListing) => void open(pressed).catch(onErrorAlert));
};
