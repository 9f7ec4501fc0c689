import { ProcessingFeePayer, RefundType } from '@/api/enums/refunds';
import type { CouponItem, HeldCoupon } from '@/api/models/money';
import type { OrderRefundRecord } from '@/api/models/orders';
import type { StoredAddress } from '@/api/models/records';
import type { StoreBadge } from '@/domain/badge/StoreBadge';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { kPrivateEmailPlaceholder } from '@/domain/constants';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { GiveawayItemStatus } from '@/domain/enums/giveaways';
import { CouponType, OrderStatus } from '@/domain/enums/orders';
import { ShowPermission } from '@/domain/enums/shows';
import { ProfileUserType, StoreType } from '@/domain/enums/users';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import type { Listing, ListingVariant } from '@/domain/listing/Listing';
import type { Order } from '@/domain/order/Order';
import type { Profile } from '@/domain/profile/Profile';
import type { ReferralGift } from '@/domain/referral/referralGifts';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Promotion } from '@/domain/show/Promotion';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { Store } from '@/domain/show/Store';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { clientNow, timeStampFromDate } from '@/services/cloud';
import { couponItemToUniversalAmountCoupon } from '@/services/converters/coupons';
import { localBackendUrl } from '@/services/environment';
import { deserializedFirebaseObjectWithTimestampsConverted } from './deserializedFirebaseObjectWithTimestampsConverted';

const media = (name: string) => `${localBackendUrl}/media/${name}.webp`;
const at = (iso: string) => timeStampFromDate(new Date(iso));
const HOUR = 3_600_000;

export const profile: Profile = {
  id: 'sample-seller',
  firstName: 'Mara',
  lastName: 'Quill',
  storeFrontName: 'Quill & Kettle',
  username: 'mara_quill',
  avatar: media('people/mossandclay'),
  bio: 'Teapots with opinions.',
  email: kPrivateEmailPlaceholder,
  userType: ProfileUserType.verifiedSeller,
  storeType: StoreType.Creator,
  urlCode: 'quillkettle',
  createdAt: at('2024-03-01T09:00:00Z'),
};

export const sampleBuyerProfile: Profile = deserializedFirebaseObjectWithTimestampsConverted(
  JSON.parse(`{
    "id": "sample-buyer", "firstName": "Theo", "lastName": "Lark", "username": "theo_lark",
    "userType": "normal", "createdAt": { "_seconds": 1717200000, "_nanoseconds": 0 }
  }`),
);

export const longListingDescription = [
  'Thrown on a kick wheel, dried for two weeks, and fired twice. The glaze pools at the foot in a deep sea green and breaks to amber wherever the clay has an edge.',
  'It holds four cups, pours without a drop on the tablecloth, and keeps its lid on when you tip it. The strainer is part of the body: nothing to lose, nothing to rust.',
  'Wash it by hand, and let it warm up with a little hot water first. Small differences in colour and size are the signature of the kiln, not a fault.',
  'Each pot comes in a box of recycled paper wool, with a card that tells the day on which it was fired.',
].join('\n\n');

export const listing: Listing = {
  id: 'sample-listing',
  sellerId: profile.id,
  name: 'Green Teapot',
  description: 'A teapot for four.',
  defaultImage: media('products/market-tote'),
  price: 48,
  quantity: 7,
  createdAt: at('2025-02-10T12:00:00Z'),
};
export const richListing: Listing = {
  ...listing,
  id: 'sample-rich-listing',
  description: longListingDescription,
};
export const listingVariant: ListingVariant = {
  id: 'sample-variant',
  name: 'Two cups',
  sku: 'POT-2',
  price: 32,
  quantity: 3,
  skuAttributes: { size: 'Two cups' },
};
export const listingWithVariant: Listing = {
  ...listing,
  id: 'sample-listing-with-variants',
  price: -1,
  skuAttributes: { size: 'Size' },
  variants: [
    listingVariant,
    {
      ...listingVariant,
      id: 'sample-variant-large',
      name: 'Four cups',
      sku: 'POT-4',
      price: 48,
      skuAttributes: { size: 'Four cups' },
    },
  ],
};

export const liveStream: LiveStream = {
  id: 'sample-live-stream',
  title: 'Opening the kiln',
  background: media('events/makers-market'),
  permission: ShowPermission.All,
  primary: { userId: profile.id, profile, device: 'sample', status: { initialized: true, available: true } },
  createdAt: at('2025-04-05T17:00:00Z'),
  startedAt: at('2025-04-05T17:02:00Z'),
};
export const liveShow = CurrentShow.LiveShow.create(liveStream);

export const upcoming: UpcomingShow = {
  id: 'sample-upcoming-show',
  title: 'Seconds sale',
  coverImage: media('events/makers-market'),
  userId: profile.id,
  user: profile,
  available: true,
  permission: ShowPermission.All,
  startsAt: at('2035-01-01T18:00:00Z'),
};
export const upcomingShow = CurrentShow.UpcomingShow.create(upcoming);

export const showEvent: ShowEvent = {
  id: 'sample-event',
  name: 'Night of a Thousand Pots',
  urlCode: 'thousandpots',
  active: true,
  backgroundURL: media('events/makers-market'),
  userGroupIds: ['GENERAL_USER_GROUP_ID'],
  startedAfter: clientNow(),
  endedBefore: timeStampFromDate(new Date(Date.now() + HOUR)),
};
export const eventShow = CurrentShow.Event.create(showEvent);

export const promotion: Promotion = {
  id: 'sample-promotion',
  title: 'Welcome to the market',
  enabled: true,
  coverImage: media('events/welcome'),
};
export const promotionShow = CurrentShow.Promotion.create(promotion);

export const storeFront: Store = { id: profile.id, name: 'Quill & Kettle', profile, bio: profile.bio };
export const sellerShow = CurrentShow.Seller.create(profile, storeFront);

const randomId = () => String(Math.random());
export const randomLiveShow = () => CurrentShow.LiveShow.create({ ...liveStream, id: randomId() });
export const randomUpcomingShow = () => CurrentShow.UpcomingShow.create({ ...upcoming, id: randomId() });
export const randomEvent = () => CurrentShow.Event.create({ ...showEvent, id: randomId() });

export const shippingAddress: StoredAddress = {
  firstName: 'Theo',
  lastName: 'Lark',
  primaryPhone: '+12025550142',
  email: 'theo@example.com',
  line1: '52 Orchard Street',
  city: 'New York',
  state: 'NY',
  postalCode: '10002',
  country: 'US',
  compareHash: 'sample-address',
};

export const orderData: Order = {
  id: 'sample-order',
  orderNumber: '100042',
  buyerId: sampleBuyerProfile.id,
  buyer: sampleBuyerProfile,
  sellerId: profile.id,
  seller: profile,
  status: OrderStatus.Created,
  listingId: listing.id,
  listingSnapshot: listing,
  quantity: 1,
  shippingAddress,
  totalPriceIncludeSlaveOrders: 48,
  createdAt: at('2025-04-05T17:20:00Z'),
};
export const orderList: Order[] = [
  orderData,
  { ...orderData, id: 'sample-canceled-order', orderNumber: '100043', status: OrderStatus.Canceled },
];

export const coupon: CouponItem = {
  type: CouponType.DiscountAmount,
  code: 'KILN5',
  name: '$5 off',
  enabled: true,
  discountAmount: 5,
  minimalPurchase: 20,
};
export const redeemedCoupon: HeldCoupon = {
  redeemedCouponId: 'sample-redeemed-coupon',
  couponId: 'sample-coupon',
  redeemedQuantity: 1,
  coupon,
};
export const universalCoupon = couponItemToUniversalAmountCoupon(coupon);
export const universalRedeemedCoupon: UniversalRedeemedCoupon = {
  id: 'sample-redeemed-coupon',
  couponId: 'sample-coupon',
  coupon: universalCoupon,
};

export const referralGift: ReferralGift = {
  id: 'sample-referral-gift',
  storeId: storeFront.id,
  store: storeFront,
  listingId: listing.id,
  listing,
  active: true,
  givenTimes: 3,
  sortedAt: at('2025-04-01T09:00:00Z'),
  createdAt: at('2025-04-01T09:00:00Z'),
  updatedAt: at('2025-04-03T12:00:00Z'),
};

const badgeFields = `"storeId": "sample-seller", "name": "First Pour", "url": "${media('badges/bear-hug')}", "limit": "Badge_LIMIT_25", "limitCount": 25`;
export const sampleStoreBadges: StoreBadge[] = deserializedFirebaseObjectWithTimestampsConverted(
  JSON.parse(`[{ "id": "sample-badge", ${badgeFields}, "status": "APPROVED", "assignedCount": 7 }]`),
);
export const sampleUserBadges: UserBadge[] = deserializedFirebaseObjectWithTimestampsConverted(
  JSON.parse(`[{
    "id": "sample-user-badge", "badgeId": "sample-badge", "storeId": "sample-seller", "editionNo": 7,
    "badge": { ${badgeFields}, "store": { "name": "Quill & Kettle" } },
    "earnedAt": { "_seconds": 1743873600, "_nanoseconds": 0 }
  }]`),
);

export const refundRecord: OrderRefundRecord = {
  currentQuantity: 1,
  refund: {
    id: 'sample-refund',
    createdAt: '2025-04-09T10:00:00Z',
    types: [RefundType.Listing],
    reason: 'The lid arrived chipped.',
    shouldRestock: false,
    listingSnapshot: listing,
    detail: {
      subtotal: 48,
      listingQuantity: 1,
      listingDiscountedSubTotal: 48,
      processingFeePayer: ProcessingFeePayer.Seller,
    },
    sellerAmountDistribution: {
      deductItemCouponAmount: 0,
      returnCommissionFee: 3.84,
      returnGatewayProcessingFee: 0,
      deductSellerGotWithdrawableAmount: 44.16,
    },
  },
};

export const giveaway: GiveawayItem = {
  id: 'sample-giveaway',
  status: GiveawayItemStatus.created,
  listing,
  listingId: listing.id,
  quantity: 1,
  sellerId: profile.id,
  seller: profile,
  totalEntrants: 12,
  source: { type: 'liveStream', liveStreamId: liveStream.id },
  createdAt: at('2025-04-05T17:10:00Z'),
};
