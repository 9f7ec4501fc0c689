import { of, plain, type Value } from './event';

type Listing = 'listingId' | 'listingName' | 'listingPrice';
type SharedShow = 'sessionId' | 'showId' | 'showUrl' | 'showType';
type GiftingShow = Record<'showId' | 'showTitle' | 'showUserId' | 'showUserName', Value> & {
  initiatorType: 'host' | 'audience';
};
type GiftedListing = Record<Listing, Value> & { listingQty?: Value; variantId?: Value; variantName?: Value };

export const showRoomEvents = {
  liveShowWatchStarted: of<'showId' | 'title' | 'userId' | 'userName' | 'buyerId' | 'buyerName' | 'linkId'>(),
  showcaseBuyerAuctionBidDefaultPressed: of<'showType'>(),
  showcaseBuyerAuctionBidMenuPressed: of<'showType'>(),
  showcaseBuyerAuctionBidQuickIncrementChanged: of<'showType' | 'incrementChosen'>(),
  showcaseBuyerAuctionBidQuickIncrementPressed: of<'showType'>(),
  showcaseBuyerAuctionProductPressed: of<'showType'>(),
  showcaseFollowUpsellInCommentActionTaken: of<'showType' | 'linkId'>(),
  showcaseFollowUpsellInCommentShown: of<'showType' | 'linkId'>(),
  showcaseSeeAllProductPressed: of<'showType' | 'linkId'>(),
  showcaseSellerAuctionBidRemoved: of<'showType'>(),
  showcaseSellerAuctionCancelPressed: of<'showType'>(),
  showcaseSellerAuctionFinishedPressed: of<'showType'>(),
  showcaseSellerAuctionLiveProductPressed: of<'showType'>(),
  showcaseSellerAuctionPressed: of<'showType'>(),
  showcaseSellerAuctionStartNewAuction: of<'showType'>(),
  showcaseSellerAuctionStarted: of<
    'showType' | 'editedPrice' | 'priceChanged' | 'addedTimer' | 'startingTime'
  >(),
  showcaseSellerVideoCallRequestGuestAccepted: of<
    'showType' | 'showId' | 'title' | 'userId' | 'userName' | 'guestId' | 'guestNick'
  >(),
  showcaseSellerVideoCallRequestGuestDeclined: of<
    'showType' | 'showId' | 'title' | 'userId' | 'userName' | 'guestId' | 'guestNick'
  >(),
  showcaseShowOverAutoSwitched: of<'showType' | 'linkId'>(),
  showcaseShowOverManuallySwitched: of<'showType' | 'linkId'>(),
  showcaseShowOverShown: of<'showType' | 'linkId'>(),
  commentsActionMenuActionTaken: of<
    never,
    {
      type:
        | 'report'
        | 'view_profile'
        | 'mention'
        | 'upvote'
        | 'follow'
        | 'unfollow'
        | 'call'
        | 'send_gift'
        | 'send_item'
        | 'send_badge'
        | 'mute_user'
        | 'block_user'
        | 'more_user_actions';
    }
  >(),
  commentsActionMenuOpen: of<'commentType'>(),
  commentsChatMentionButtonPressed: plain,
  commentsMentionPopupOpened: plain,
  commentsNewMessageButtonPressed: plain,
  commentsPostNewComment: of<'showType'>(),
  commentsUpvoteTriggered: of<never, { via: 'doubleTap' | 'menu' }>(),
  giftingInitiatedFromListingDetail: of<Listing, GiftingShow>(),
  giftingInitiatedFromLiveShowComment: of<
    'selectedUserId' | 'selectedUserName' | 'commentType',
    GiftingShow
  >(),
  giftingListingQtyChanged: of<Listing | 'qty', GiftingShow>(),
  giftingListingSelected: of<Listing, GiftingShow>(),
  giftingListingVariantChanged: of<Listing | 'variantId' | 'variantName', GiftingShow>(),
  giftingOrderAccepted: of<'orderId' | 'receiverUserId' | 'receiverUserName', GiftingShow & GiftedListing>(),
  giftingOrderConfirmed: of<never, GiftingShow & GiftedListing>(),
  giftingOrderDeclined: of<'orderId' | 'receiverUserId' | 'receiverUserName', GiftingShow & GiftedListing>(),
  giftingOrderFailedToPlace: of<'errorCode' | 'errorDetail', GiftingShow & GiftedListing>(),
  giftingOrderPlaced: of<'orderId', GiftingShow & GiftedListing>(),
  giftingRecipientSelected: of<'selectedUserId' | 'selectedUserName' | 'isRandom', GiftingShow>(),
  giftingRecipientShippingAddrAdded: of<'showId' | 'showTitle' | 'showUserId' | 'showUserName'>(),
  giftingRecipientShippingAddrMissing: of<'selectedUserId' | 'selectedUserName', GiftingShow>(),
  giftingViewersListOpen: of<never, GiftingShow>(),
  giveawayCreationFlowCompleted: plain,
  giveawayCreationFlowStarted: plain,
  giveawayEntriesListEntrancePressed: plain,
  giveawayGiveawayRemoveButtonPressed: plain,
  giveawayWinnerSelectFlowSpecifiedWinner: plain,
  giveawayWinnerSelectFlowStartSelectRandomWinner: plain,
  giveawayWinnerSelectFlowStarted: plain,
  shareBottomSheetAction: of<'type' | 'mediaType' | 'shareType'>(),
  shareBottomSheetOpen: of<
    'linkId',
    {
      triggerLocation:
        | 'live-show'
        | 'upcoming-show'
        | 'replay'
        | 'past'
        | 'event'
        | 'promotion'
        | 'seller-profile'
        | 'show-product'
        | 'show-giveaway';
    }
  >(),
  sharePlayButtonPress: plain,
  sharePlaySessionJoin: of<'sessionId'>(),
  sharePlaySessionLeft: of<'sessionId'>(),
  sharePlaySessionStart: of<'sessionId'>(),
  sharePlayShowThumbnailPress: of<SharedShow>(),
  sharePlayShowcaseButtonPress: of<never, { sessionId?: Value }>(),
  sharePlayWaveoverPress: of<SharedShow>(),
  sharePlayWaveoverSuccess: of<SharedShow>(),
  sharePlayWaveoverTimeout: of<SharedShow>(),
  sharePlayWishlistAdd: of<'sessionId' | 'listingId' | 'showId' | 'showType'>(),
  sharePlayWishlistRemove: of<'sessionId' | 'listingId' | 'showId' | 'showType'>(),
  sharePlayWishlistThumbnailPress: of<'linkUrl'>(),
};
