import { useMemo } from 'react';
import { map } from 'rxjs';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { ColumnPrefixCell } from '@/components/lists/ColumnPrefixCell';
import { withConfirmation } from '@/components/modals/withConfirmation';
import type { Listing } from '@/domain/listing/Listing';
import { useShowCaseActionScreensNavigation } from '@/flows/showcase/context/useShowCaseActionScreensNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { serverNow, snapshotsToDataArrayWithId, wrapObservableQuery } from '@/services/cloud';
import { captureException } from '@/services/errors/captureException';
import { useLiveList } from '@/services/paging/useLiveList';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { AddFromInventoryCell } from './AddFromInventoryCell';
import { ListingGrid } from './ListingGrid';
import { ListingMenu } from './ListingMenu';

/** The newest stand in front of the show. */
const FEATURED = 3;
const tiles = [new ColumnPrefixCell(AddFromInventoryCell)];

/** What the show sells, for its host to arrange. */
const LiveStreamCatalogsPage = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const { listingFirestoreHelper } = useServiceFactory();
  const navigation = useShowCaseActionScreensNavigation();
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  usePageViewTracking((events) => events.sellerShowCatalogActionSheetViewed());
  const query = useMemo(
    () =>
      wrapObservableQuery(
        listingFirestoreHelper.getLiveStreamListings(liveStreamId),
        map(({ docs, querySnapshot }) => ({ querySnapshot, docs: snapshotsToDataArrayWithId(docs) })),
      ),
    [listingFirestoreHelper, liveStreamId],
  );
  const documentOf = ({ id }: Listing) =>
    listingFirestoreHelper.getLiveStreamListingsRawQuery(liveStreamId).doc(id);

  const view = (listing: Listing) =>
    navigation.push('_listingDetail', { listing: { ...listing, requireShipping: true } });
  const feature = (listing: Listing) =>
    documentOf(listing).set({ createdAt: serverNow }, { merge: true }).catch(captureException);
  const remove = (listing: Listing) =>
    withConfirmation(() => documentOf(listing).delete().catch(captureException), {
      title: 'Are you sure?',
      message: 'This action can not be undone',
    });
  return (
    <ListingGrid
      prefixes={tiles}
      pagination={useLiveList(query)}
      render={(listing, size, index) => {
        const isKvrSourced = shouldDisplayKvrSourced(listing);
        const isFeatured = index - tiles.length < FEATURED && !isKvrSourced;
        const actions = [
          { title: 'View', run: () => view(listing) },
          { title: 'Remove from show', run: () => remove(listing) },
        ];
        return (
          <ListingThumbnail
            listing={listing}
            size={size}
            isFeatured={isFeatured}
            isKvrSourced={isKvrSourced}
            onPress={() => view(listing)}
            extraButton={() => (
              <ListingMenu
                name={listing.name}
                actions={
                  isFeatured ? actions : [{ title: 'Feature', run: () => feature(listing) }, ...actions]
                }
              />
            )}
          />
        );
      }}
    />
  );
};
export default LiveStreamCatalogsPage;
