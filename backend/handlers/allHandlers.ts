import type { Handlers } from '@backend/rest/router';
import { accountHandlers } from './accounts';
import { addressHandlers } from './addresses';
import { auctionEndHandlers } from './auctionEnd';
import { auctionHandlers } from './auctions';
import { badgeHandlers } from './badges';
import { billingAddressHandlers } from './billingAddresses';
import { commentHandlers } from './comments';
import { commentUpvoteHandlers } from './commentUpvotes';
import { couponHandlers } from './coupons';
import { discoveryHandlers } from './discovery';
import { followerHandlers } from './followers';
import { freeShippingHandlers } from './freeShipping';
import { giftHandlers } from './gifts';
import { guestUserHandlers } from './guestUsers';
import { homeFeedHandlers } from './homeFeed';
import { kesClipHandlers } from './kesClips';
import { linkHandlers } from './links';
import { listingSearchHandlers } from './listingSearch';
import { listingHandlers } from './listings';
import { liveStreamHandlers } from './liveStreams';
import { mergeAccountHandlers } from './mergeAccounts';
import { newLiveStreamHandlers } from './newLiveStreams';
import { orderSearchHandlers } from './orderSearch';
import { orderHandlers } from './orders';
import { ticketOrderHandlers } from './ordersTickets';
import { paymentHandlers } from './payments';
import { peopleSearchHandlers } from './peopleSearch';
import { pickupAddressHandlers } from './pickupAddresses';
import { profilePageHandlers } from './profilePages';
import { profileTabHandlers } from './profileTabs';
import { ratingHandlers } from './ratings';
import { recommendedStoreHandlers } from './recommendedStores';
import { searchHandlers } from './search';
import { sellerAccountHandlers } from './sellerAccounts';
import { sellerApplicationHandlers } from './sellerApplications';
import { sendItemHandlers } from './sendItems';
import { showGateHandlers } from './showGates';
import { showSearchHandlers } from './showSearch';
import { upcomingShowTokenHandlers } from './showTokens';
import { storeBlockHandlers } from './storeBlocks';
import { storeHandlers } from './stores';
import { timerHandlers } from './timers';
import { twoWayStreamHandlers } from './twoWayStreams';
import { userCategoryHandlers } from './userCategories';
import { usernameHandlers } from './usernames';
import { videoMessageSearchHandlers } from './videoMessageSearch';
import { videoMessageHandlers } from './videoMessages';
import { waveHandlers } from './waves';

/** The handlers of every resource. An operation without one answers that it is not implemented. */
export const allHandlers: Handlers = {
  ...liveStreamHandlers,
  ...twoWayStreamHandlers,
  ...showGateHandlers,
  ...newLiveStreamHandlers,
  ...pickupAddressHandlers,
  ...followerHandlers,
  ...profilePageHandlers,
  ...profileTabHandlers,
  ...addressHandlers,
  ...linkHandlers,
  ...listingHandlers,
  ...listingSearchHandlers,
  ...timerHandlers,
  ...accountHandlers,
  ...mergeAccountHandlers,
  ...userCategoryHandlers,
  ...usernameHandlers,
  ...searchHandlers,
  ...sellerAccountHandlers,
  ...sellerApplicationHandlers,
  ...discoveryHandlers,
  ...upcomingShowTokenHandlers,
  ...commentHandlers,
  ...commentUpvoteHandlers,
  ...peopleSearchHandlers,
  ...showSearchHandlers,
  ...billingAddressHandlers,
  ...orderHandlers,
  ...ticketOrderHandlers,
  ...orderSearchHandlers,
  ...paymentHandlers,
  ...guestUserHandlers,
  ...storeHandlers,
  ...storeBlockHandlers,
  ...recommendedStoreHandlers,
  ...auctionHandlers,
  ...auctionEndHandlers,
  ...sendItemHandlers,
  ...ratingHandlers,
  ...freeShippingHandlers,
  ...couponHandlers,
  ...videoMessageHandlers,
  ...kesClipHandlers,
  ...videoMessageSearchHandlers,
  ...homeFeedHandlers,
  ...waveHandlers,
  ...badgeHandlers,
  ...giftHandlers,
};
