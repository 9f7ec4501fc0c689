import { useMemo } from 'react';
import { map } from 'rxjs';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { ColumnPrefixCell } from '@/components/lists/ColumnPrefixCell';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Listing } from '@/domain/listing/Listing';
import { useShouldEnableTipJar } from '@/flows/showcase/tipJar/useShouldEnableTipJar';
import { WiredTipJarCatalogButton } from '@/flows/showcase/tipJar/WiredTipJarCatalogButton';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { serverNow, snapshotsToDataArrayWithId, wrapObservableQuery } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useLiveList } from '@/services/paging/useLiveList';
import { useIsCreator } from '@/services/publicConfig/useIsCreator';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { AddFromInventoryCell } from './AddFromInventoryCell';
import { editShowListing } from './editShowListing';
import { ListingGrid } from './ListingGrid';
import { ListingMenu } from './ListingMenu';
import { useGiveawayTiles } from './useGiveawayTiles';
import { WiredAddNewListingCell } from './WiredAddNewListingCell';

/** How many of the newest products are featured, as cards over the show. */
const FEATURED = 3;
const fromInventory = new ColumnPrefixCell(AddFromInventoryCell);
const tipJarTile = new ColumnPrefixCell(WiredTipJarCatalogButton);
const tiles = [new ColumnPrefixCell(WiredAddNewListingCell), fromInventory];
/** Creators can't add new products: the marketplace makes theirs. */
const tilesOfCreators = [fromInventory];

/** The show's products, which its host can add, edit, feature and remove here. */
const LiveStreamCatalogsPage = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const { listingFirestoreHelper } = useServiceFactory();
  const navigation = useShowCaseActionScreensNavigation();
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  usePageViewTracking((events) => events.sellerShowCatalogActionSheetViewed());
  const prefixes = [
    ...(useIsCreator() ? tilesOfCreators : tiles),
    ...(useShouldEnableTipJar() ? [tipJarTile] : []),
    ...useGiveawayTiles(),
  ];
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
  const edit = (listing: Listing) =>
    navigation.push(
      '_editListingDetail',
      editShowListing(listingFirestoreHelper, liveStreamId, listing, () => documentOf(listing).delete()),
    );
  const feature = (listing: Listing) =>
    documentOf(listing).set({ createdAt: serverNow }, { merge: true }).catch(onErrorAlert);
  const remove = (listing: Listing) =>
    withConfirmation(() => documentOf(listing).delete().catch(onErrorAlert), {
      title: 'Are you sure?',
      message: 'This action can not be undone',
    });
  return (
    <ListingGrid
      prefixes={prefixes}
      pagination={useLiveList(query)}
      render={(listing, size, index) => {
        const isKvrSourced = shouldDisplayKvrSourced(listing);
        const isFeatured = index - prefixes.length < FEATURED && !isKvrSourced;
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
            onPress={() => (isKvrSourcedListing(listing) ? view(listing) : edit(listing))}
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
