import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { randomElement } from '@/domain/basics/randomElement';
import type { Listing } from '@/domain/listing/Listing';
import { getProfileNickname } from '@/domain/profile/getProfileNickname';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { Profile } from '@/domain/profile/Profile';
import { showInfo } from '@/domain/show/showInfo';
import { guestCleared } from '@/flows/purchase/guest/useClearGuestUser';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** The live show in which a gift is given, with its fields for analytics events. Undefined outside a live show. */
export const useGiftingShow = () => {
  const stream = showInfo(useCurrentShow()).sourceLiveStream;
  const uid = useCurrentUserId();
  if (!stream) return undefined;
  const { userId, profile } = stream.primary;
  return {
    stream,
    isHost: uid === userId,
    facts: {
      showId: stream.id,
      showTitle: stream.title,
      showUserId: userId,
      showUserName: getProfileNickname(profile),
      initiatorType: uid === userId ? ('host' as const) : ('audience' as const),
    },
  };
};

export const listingFacts = ({ id, name, price }: Listing) => ({
  listingId: id,
  listingName: name,
  listingPrice: price,
});

interface Gift {
  listing: Listing;
  quantity: number;
  variantId: string | undefined;
  isAllowed: boolean;
  /** Set if the buyer chose the viewer before the product; otherwise a viewer is selected last. */
  receiver: Profile | undefined;
  /** Returns false if the buyer has to choose something first. */
  checkVariant: () => boolean;
  createGuestAccount: () => Promise<void>;
  goToCheckout: (receiver: Profile) => Promise<void>;
}

/** Gives the listing to a viewer of the live show: the host sends it, everybody else buys it. */
export const useGiftAction = ({
  listing,
  quantity,
  variantId,
  isAllowed,
  receiver: knownReceiver,
  checkVariant,
  createGuestAccount,
  goToCheckout,
}: Gift) => {
  const show = useCurrentShow();
  const gifting = useGiftingShow();
  const linkId = useCurrentShareLinkId();
  const navigation = usePurchaseNavigation();

  const give = usePersistFn(async (receiver: Profile) => {
    if (!gifting?.isHost) return goToCheckout(receiver);
    const { id: liveStreamId, eventId, primary } = gifting.stream;
    navigation.push('_sendItemNormal', {
      liveStreamId,
      receiver,
      listing,
      quantity,
      variantId,
      sellerId: primary.userId,
      eventId,
      sendAsGift: true,
    });
  });

  return usePersistFn(async () => {
    if (!isAllowed) return;
    const events = AnalyticEvents.default;
    events.catalogPurchaseFlowGiftButtonPressed({ linkId, showType: show.type });
    if (!gifting || !checkVariant()) return;
    await guestCleared();
    if (!currentUserId()) await createGuestAccount();
    if (knownReceiver) return give(knownReceiver);

    const { facts, stream } = gifting;
    events.giftingInitiatedFromListingDetail({
      ...facts,
      showUserName: nicknameWithInitial(stream.primary.profile),
      ...listingFacts(listing),
    });
    events.giftingViewersListOpen(facts);
    const choose = (viewer: Profile | undefined, isRandom: boolean) => {
      if (!viewer) return;
      events.giftingRecipientSelected({
        ...facts,
        selectedUserId: viewer.id,
        selectedUserName: nicknameWithInitial(viewer),
        isRandom,
      });
      return give(viewer);
    };
    navigation.push('_selectLiveViewer', {
      liveStreamId: stream.id,
      onSubmit: (viewer) => choose(viewer, false),
      onSelectRandomViewer: (viewers) => choose(randomElement(viewers), true),
      onPageViewed: (bus) => bus.liveShowGiftingSelectViewerPageViewed(),
    });
  });
};
