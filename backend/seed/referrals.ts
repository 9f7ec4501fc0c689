import { byLink, recordReferral } from '@backend/handlers/links/referrals';
import type { Seeding } from './seeding';
import { DAY } from './seeding';

const gifts = [
  ['copperkettle', 'dark-chocolate'],
  ['glowroom', 'amber-candle'],
  ['copperkettle', 'garden-tea'],
  ['paperlantern', 'small-fish-tales'],
  ['cardharbor', 'moonlit-booster'],
  ['fernstreet', 'string-of-pearls'],
] as const;

/** The free gifts that users can send with an invitation, and the users whom Ada has invited. */
export const seedReferrals = ({ documents, at, profile }: Seeding) => {
  gifts.forEach(([storeId, listingId], place) => {
    const added = at(-(place + 1) * DAY);
    documents.set(`referralGifts/${listingId}`, {
      storeId,
      store: { ...documents.get(`stores/${storeId}`), id: storeId },
      listingId,
      listing: { ...documents.get(`stores/${storeId}/publicListings/${listingId}`), id: listingId },
      active: true,
      givenTimes: 0,
      sortedAt: added,
      createdAt: added,
      updatedAt: added,
    });
  });
  for (const [uid, type] of [
    ['hana', 'REFERRAL_GIFTING'],
    ['olu', 'LIVE_STREAM'],
    ['felix', 'PROFILE'],
  ] as const)
    recordReferral(documents, uid, 'ada', byLink({ shareTarget: { type } }), profile(uid).createdAt);
};
