import type { Offer } from '@backend/handlers/orders/ordersOffer';
import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { isBlockedBySeller } from '@backend/handlers/profiles/storeBlocks';
import type { Account, Documents, Market } from '@backend/market';
import { nameOf, sendPush } from '@backend/pushes/sendPush';
import { errorInfo, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { ErrorReasons } from '@/api/errors';
import type { ShareTarget } from '@/api/models/links';
import type { CreateOrderDtoV2 } from '@/api/models/orders';
import type { ReferralGift, SentReferralGift } from '@/domain/referral/referralGifts';
import { toId } from '@/wire/paths';
import { type Fields, Timestamp } from '@/wire/values';

type Choice = { referralGiftId: string; variantId?: string };

/** In ms. How long after signing up a user can claim a gift. */
const CLAIM_WINDOW = 72 * 60 * 60_000;

const entryPath = (referralGiftId: string) => `referralGifts/${toId(referralGiftId)}`;
const giftPath = (sentReferralGiftId: string) => `sentReferralGifts/${toId(sentReferralGiftId)}`;
const runOut = (reason: ErrorReasons) =>
  refuse('FAILED_PRECONDITION', 'This gift is no longer available.', errorInfo(reason));

const findEntry = (documents: Documents, referralGiftId: string) =>
  documents.get(entryPath(referralGiftId)) as Omit<ReferralGift, 'id'> | undefined;

const requireActiveEntry = (documents: Documents, referralGiftId: string) => {
  const entry = findEntry(documents, referralGiftId) ?? runOut(ErrorReasons.REFERRAL_GIFT_NOT_EXIST);
  return entry.active ? entry : runOut(ErrorReasons.REFERRAL_GIFT_NOT_ACTIVE);
};

/** Returns the gift; refuses if it is no longer offered or the variant doesn't exist. */
export const requireActiveGift = (documents: Documents, { referralGiftId, variantId }: Choice) => {
  const entry = requireActiveEntry(documents, referralGiftId);
  const variants = entry.listing.variants?.filter(({ hidden }) => !hidden) ?? [];
  if (variants.length && !variants.some(({ id }) => id === variantId))
    refuse('INVALID_ARGUMENT', 'Please select a variant.');
  return entry;
};

const contentOf = (
  { storeId, listingId, listing }: Omit<ReferralGift, 'id'>,
  { referralGiftId, variantId }: Choice,
) => ({
  referralGiftId,
  storeId,
  listingId,
  listing,
  variantId,
});

/**
 * Gives a link's gift to a new user who hasn't had one yet. The gift may no longer be offered: the user can exchange
 * it.
 */
export const giveReferralGift = (documents: Documents, receiverId: string, link: Fields) => {
  const target = link.shareTarget as ShareTarget | undefined;
  if (link.type !== 'REFERRAL_GIFTING' || target?.type !== 'REFERRAL_GIFTING') return;
  const entry = findEntry(documents, target.referralGiftId);
  const expiry = (profileCopy(documents, receiverId).createdAt?.toMillis() ?? 0) + CLAIM_WINDOW;
  const earlier = documents.list('sentReferralGifts', { where: [['receiverId', '==', receiverId]] });
  if (!entry || expiry <= Date.now() || earlier.length) return;
  const userId = String(link.userId);
  documents.add('sentReferralGifts', {
    ...contentOf(entry, target),
    receiverId,
    received: false,
    expiredAt: Timestamp.fromMillis(expiry),
    referralGiftingLink: { userId, profile: profileCopy(documents, userId) },
  });
};

const requireWaitingGift = (documents: Documents, { uid }: Account, sentReferralGiftId: string) => {
  const gift = documents.get(giftPath(sentReferralGiftId)) as Omit<SentReferralGift, 'id'> | undefined;
  if (gift?.receiverId !== uid) return refuse('NOT_FOUND', 'This gift does not exist.');
  if (gift.received) refuse('FAILED_PRECONDITION', 'You have claimed this gift already.');
  if (gift.expiredAt.toMillis() <= Date.now()) refuse('FAILED_PRECONDITION', 'This gift has expired.');
  return gift;
};

/** Returns the free order for a gift. The product is the stored gift's, whatever the request says. */
export const findReferralGiftOrder = (market: Market, buyer: Account, sentRequest: CreateOrderDtoV2) => {
  const { documents } = market;
  const { source, shippingAddress, buyerName, userAgent, requestTrackingID } = sentRequest;
  if (source?.type !== 'REFERRAL_GIFTING') return undefined;
  const { sentReferralGiftId } = source;
  const {
    referralGiftId,
    referralGiftingLink,
    storeId: sellerId,
    listingId,
    variantId,
  } = requireWaitingGift(documents, buyer, sentReferralGiftId);
  const entry = requireActiveEntry(documents, referralGiftId);
  if (isBlockedBySeller(documents, sellerId, buyer.uid)) runOut(ErrorReasons.SELLER_BLOCKED);
  const listing = documents.get(`stores/${sellerId}/publicListings/${listingId}`);
  if (!listing || listing.status === 'archived') runOut(ErrorReasons.PUBLIC_LISTING_NOT_EXIST);

  const offer: Offer = { sellerId, listing: { ...listing, id: listingId }, price: 0, isShippingFree: true };
  const request: CreateOrderDtoV2 = {
    source,
    shippingAddress,
    buyerName,
    userAgent,
    requestTrackingID,
    sellerId,
    listingId,
    variantId: variantId ?? undefined,
    quantity: 1,
    paymentType: 'empty',
  };
  const markReceived = () => {
    documents.update(giftPath(sentReferralGiftId), { received: true });
    documents.update(entryPath(referralGiftId), { givenTimes: entry.givenTimes + 1 });
    sendPush(market, referralGiftingLink.userId, {
      title: 'Your gift has arrived',
      body: `${nameOf(documents, buyer.uid)} has claimed it`,
      data: { type: 'referralGiftReceived', receiverId: buyer.uid, listingImage: offer.listing.defaultImage },
    });
  };
  return { offer, request, markReceived };
};

export const referralGiftHandlers: Handlers = {
  userApiControllerModifyReceivedGiftListing: ({ params, me, market: { documents } }) => {
    const { receiverId, sentReferralGiftId, modifyReceivedGiftListingRequest: choice } = params;
    requireWaitingGift(documents, requireUser(me, receiverId), sentReferralGiftId);
    documents.update(giftPath(sentReferralGiftId), contentOf(requireActiveGift(documents, choice), choice));
  },
};
