import { withCheckedBodies } from '@backend/rest/checkedBodies';
import { accountHandlers } from './accounts/accounts';
import { addressHandlers } from './accounts/addresses';
import { billingAddressHandlers } from './accounts/billingAddresses';
import { feedbackLinkHandlers } from './accounts/feedbackLinks';
import { guestUserHandlers } from './accounts/guestUsers';
import { mergeAccountHandlers } from './accounts/mergeAccounts';
import { paymentHandlers } from './accounts/payments';
import { privateProfileHandlers } from './accounts/privateProfiles';
import { supportHandlers } from './accounts/support';
import { userCategoryHandlers } from './accounts/userCategories';
import { usernameHandlers } from './accounts/usernames';
import { auctionEndHandlers } from './auctions/auctionEnd';
import { auctionHandlers } from './auctions/auctions';
import { sendItemHandlers } from './auctions/sendItems';
import { buyerStatsHandlers } from './chat/buyerStats';
import { chatMessageHandlers } from './chat/chatMessages';
import { chatSettingHandlers } from './chat/chatSettings';
import { commentHandlers } from './comments/comments';
import { commentUpvoteHandlers } from './comments/commentUpvotes';
import { entrantHandlers } from './giveaways/entrants';
import { giveawaySearchHandlers } from './giveaways/giveawaySearch';
import { giveawayHandlers } from './giveaways/giveaways';
import { linkHandlers } from './links/links';
import { referralGiftHandlers } from './links/referralGifts';
import { referralHandlers } from './links/referrals';
import { couponHandlers } from './orders/coupons';
import { freeShippingHandlers } from './orders/freeShipping';
import { giftHandlers } from './orders/gifts';
import { orderDetailHandlers } from './orders/orderDetail';
import { orderSearchHandlers } from './orders/orderSearch';
import { orderHandlers } from './orders/orders';
import { ticketOrderHandlers } from './orders/ordersTickets';
import { pickupHandlers } from './orders/pickups';
import { tipHandlers } from './orders/tips';
import { badgeHandlers } from './profiles/badges';
import { followerHandlers } from './profiles/followers';
import { profilePageHandlers } from './profiles/profilePages';
import { profileTabHandlers } from './profiles/profileTabs';
import { ratingHandlers } from './profiles/ratings';
import { storeBlockHandlers } from './profiles/storeBlocks';
import { discoveryHandlers } from './search/discovery';
import { featuredHandlers } from './search/featured';
import { listingSearchHandlers } from './search/listingSearch';
import { peopleSearchHandlers } from './search/peopleSearch';
import { recommendedStoreHandlers } from './search/recommendedStores';
import { searchHandlers } from './search/search';
import { showSearchHandlers } from './search/showSearch';
import { liveStreamHandlers } from './shows/liveStreams';
import { newLiveStreamHandlers } from './shows/newLiveStreams';
import { newUpcomingShowHandlers } from './shows/newUpcomingShows';
import { showGateHandlers } from './shows/showGates';
import { upcomingShowTokenHandlers } from './shows/showTokens';
import { timerHandlers } from './shows/timers';
import { twoWayStreamHandlers } from './shows/twoWayStreams';
import { waveHandlers } from './shows/waves';
import { autoReplyHandlers } from './stores/autoReply';
import { helpRequestHandlers } from './stores/helpRequests';
import { lessonHandlers } from './stores/lessons';
import { listingHandlers } from './stores/listings';
import { payoutHandlers } from './stores/payouts';
import { pickupAddressHandlers } from './stores/pickupAddresses';
import { sellerAccountHandlers } from './stores/sellerAccounts';
import { sellerApplicationHandlers } from './stores/sellerApplications';
import { shopifyHandlers } from './stores/shopify';
import { storeCategoryHandlers } from './stores/storeCategories';
import { storeSettingHandlers } from './stores/storeSettings';
import { storeHandlers } from './stores/stores';
import { homeFeedHandlers } from './videos/homeFeed';
import { kesClipHandlers } from './videos/kesClips';
import { orderVideoHandlers } from './videos/orderVideos';
import { videoMessageSearchHandlers } from './videos/videoMessageSearch';
import { videoMessageHandlers } from './videos/videoMessages';

/** The handlers by operation. A call of an operation without one fails as not implemented. */
export const allHandlers = withCheckedBodies({
  ...liveStreamHandlers,
  ...twoWayStreamHandlers,
  ...showGateHandlers,
  ...newLiveStreamHandlers,
  ...newUpcomingShowHandlers,
  ...pickupAddressHandlers,
  ...followerHandlers,
  ...profilePageHandlers,
  ...profileTabHandlers,
  ...addressHandlers,
  ...linkHandlers,
  ...referralHandlers,
  ...referralGiftHandlers,
  ...listingHandlers,
  ...listingSearchHandlers,
  ...timerHandlers,
  ...accountHandlers,
  ...mergeAccountHandlers,
  ...userCategoryHandlers,
  ...usernameHandlers,
  ...feedbackLinkHandlers,
  ...lessonHandlers,
  ...supportHandlers,
  ...searchHandlers,
  ...sellerAccountHandlers,
  ...sellerApplicationHandlers,
  ...discoveryHandlers,
  ...featuredHandlers,
  ...upcomingShowTokenHandlers,
  ...chatMessageHandlers,
  ...chatSettingHandlers,
  ...buyerStatsHandlers,
  ...commentHandlers,
  ...commentUpvoteHandlers,
  ...peopleSearchHandlers,
  ...showSearchHandlers,
  ...billingAddressHandlers,
  ...orderHandlers,
  ...ticketOrderHandlers,
  ...orderSearchHandlers,
  ...orderDetailHandlers,
  ...pickupHandlers,
  ...paymentHandlers,
  ...guestUserHandlers,
  ...storeHandlers,
  ...storeSettingHandlers,
  ...storeCategoryHandlers,
  ...payoutHandlers,
  ...shopifyHandlers,
  ...privateProfileHandlers,
  ...helpRequestHandlers,
  ...autoReplyHandlers,
  ...storeBlockHandlers,
  ...recommendedStoreHandlers,
  ...auctionHandlers,
  ...auctionEndHandlers,
  ...sendItemHandlers,
  ...tipHandlers,
  ...giveawayHandlers,
  ...entrantHandlers,
  ...giveawaySearchHandlers,
  ...ratingHandlers,
  ...freeShippingHandlers,
  ...couponHandlers,
  ...videoMessageHandlers,
  ...orderVideoHandlers,
  ...kesClipHandlers,
  ...videoMessageSearchHandlers,
  ...homeFeedHandlers,
  ...waveHandlers,
  ...badgeHandlers,
  ...giftHandlers,
});
