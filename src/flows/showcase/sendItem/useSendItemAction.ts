import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { randomElement } from '@/domain/basics/randomElement';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import { showInfo } from '@/domain/show/showInfo';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { rawListingToClientListing } from '@/services/converters/listings';
import { currentUserId } from '@/services/session/currentUserId';
import type { SendItemStage } from './SendItemParams';
import { useFetchUserProfileWithLoadingIndicator } from './useFetchUserProfileWithLoadingIndicator';

interface SendItemOptions {
  storeId: string | undefined;
  /** Id of the user who gets the item. If missing, the host picks a viewer. */
  recipientId?: string;
  onPageViewed?: (events: AnalyticEvents, stage: SendItemStage) => void;
}

/** Lets the host pick an item from their store and a viewer, then opens the page that sends it. */
export const useSendItemAction = ({ storeId, recipientId, onPageViewed }: SendItemOptions) => {
  const { liveStream } = showInfo(useCurrentShow());
  const { actions } = useShowCaseContext();
  const fetchProfile = useFetchUserProfileWithLoadingIndicator();

  const preview = (listing: Listing, receiver: Profile | undefined) => {
    const sellerId = currentUserId();
    if (!liveStream || !storeId || !sellerId || !receiver) return;
    actions.current?.present('_sendItemNormal', {
      liveStreamId: liveStream.id,
      listing: rawListingToClientListing(listing),
      receiver,
      quantity: 1,
      sellerId,
      eventId: liveStream.eventId,
      source: { type: 'store', storeId, liveStreamId: liveStream.id },
      onPageViewed,
    });
  };
  const chooseReceiver = (listing: Listing, liveStreamId: string) =>
    actions.current?.present('_selectLiveViewer', {
      liveStreamId,
      onSubmit: (viewer: Profile) => preview(listing, viewer),
      onSelectRandomViewer: (viewers: Profile[]) => preview(listing, randomElement(viewers)),
      onPageViewed: (events: AnalyticEvents) => onPageViewed?.(events, 'select-viewer'),
    });
  return usePersistFn(async () => {
    if (!liveStream) return;
    const receiver = recipientId ? await fetchProfile(recipientId) : undefined;
    if (receiver === null) return;
    actions.current?.present('_inventoryListingSelector', {
      type: 'single',
      excludeKvrSourcedProducts: true,
      onSelectListing: (listing) =>
        receiver ? preview(listing, receiver) : chooseReceiver(listing, liveStream.id),
      onPageViewed: (events: AnalyticEvents) => onPageViewed?.(events, 'select-item-from-inventory'),
    });
  });
};
