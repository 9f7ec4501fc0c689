import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import type { LiveStreamItem, OrderItem, VideoMessageItem } from '@/api/models/records';
import { kPrivateEmailPlaceholder } from '@/domain/constants';
import { cloud, provideCloud } from '@/services/cloud';
import { apiServerOurPicksForYouToStoreFront } from './apiServerOurPicksForYouToStoreFront';
import { storeListingItemToListing } from './listings';
import { messageItemToMessage } from './messageItemToMessage';
import { orderItemToOrder } from './orderItemToOrder';
import { profileItemToProfile } from './profiles';
import { liveStreamItemConverted } from './searchResults';
import { apiServerLiveStreamToLiveStream } from './shows';
import { type TimeInput, timestampFromDate } from './timestampFromDate';

provideCloud(openClient(createHub()));

const MOMENT = 1_767_262_245_678;
const moment = () => cloud.Timestamp.fromMillis(MOMENT);

describe('a timestamp', () => {
  it.each<[string, TimeInput]>([
    ['milliseconds', MOMENT],
    ['milliseconds in a string', String(MOMENT)],
    ['an ISO date string', new Date(MOMENT).toISOString()],
    ['a Date', new Date(MOMENT)],
    ['seconds and nanoseconds', { seconds: 1_767_262_245, nanoseconds: 678_000_000 }],
    ['seconds and nanos', { seconds: 1_767_262_245, nanos: 678_000_000 }],
  ])('is read from %s', (_, value) => {
    expect(timestampFromDate(value)).toEqual(moment());
  });

  it('is returned unchanged, is undefined for a missing value, and now for an invalid one', () => {
    const timestamp = moment();
    expect(timestampFromDate(timestamp)).toBe(timestamp);
    expect([null, undefined, '', 0].map(timestampFromDate)).toEqual([
      undefined,
      undefined,
      undefined,
      undefined,
    ]);
    expect(timestampFromDate('soon')?.toMillis()).toBeCloseTo(Date.now(), -3);
  });
});

it('shows a placeholder for an email address that the API left out, and for each one in a public list', () => {
  const email = (profile: object) => profileItemToProfile({ id: 'ann', ...profile }).email;
  expect([email({}), email({ email: null }), email({ email: 'ann@kvr.example' })]).toEqual([
    kPrivateEmailPlaceholder,
    null,
    'ann@kvr.example',
  ]);
  const profile = { id: 'ann', email: 'ann@kvr.example' };
  const store = apiServerOurPicksForYouToStoreFront({ id: 'ann', profile, upcomingShow: { user: profile } });
  expect([store.profile.email, store.upcomingShow?.user.email]).toEqual([
    kPrivateEmailPlaceholder,
    kPrivateEmailPlaceholder,
  ]);
});

it('converts profiles and dates at every level of a show', () => {
  const host = { userId: 'ann', profile: { id: 'ann', createdAt: MOMENT }, lastConnect: MOMENT };
  const stream: LiveStreamItem = {
    id: 'show',
    primary: host,
    secondary: null,
    upcomingShow: { user: host.profile, startsAt: MOMENT },
    createdAt: MOMENT,
    shippingMode: ['shipping', 'pickup', 'locker' as 'pickup'],
    customField: 'kept',
  };
  const expected = {
    id: 'show',
    customField: 'kept',
    createdAt: moment(),
    primary: { userId: 'ann', lastConnect: moment(), profile: { createdAt: moment() } },
    upcomingShow: { startsAt: moment(), user: { createdAt: moment() } },
  };
  expect(apiServerLiveStreamToLiveStream(stream)).toMatchObject({
    ...expected,
    secondary: null,
    shippingMode: ['shipping', 'pickup', 'pickup'],
  });
  expect(liveStreamItemConverted(stream)).toMatchObject(expected);
});

it('keeps only the recipient and the status of a gift', () => {
  const order = { id: '1', seller: { id: 'ines' }, buyer: { id: 'ann' }, createdAt: MOMENT };
  const gifting = {
    recipientId: 'mia',
    recipient: { id: 'mia' },
    status: 'PENDING',
    note: 'secret',
  } as const;
  expect(orderItemToOrder(order).gifting).toBeUndefined();
  expect(orderItemToOrder({ ...order, gifting } as OrderItem)).toMatchObject({
    id: '1',
    createdAt: moment(),
  });
  expect(Object.keys(orderItemToOrder({ ...order, gifting } as OrderItem).gifting ?? {})).toEqual([
    'recipientId',
    'recipient',
    'status',
  ]);
});

it('converts a message without a purpose to a review, with the product that was bought', () => {
  const message: VideoMessageItem = {
    id: 'm1',
    userIdFrom: 'ann',
    userProfileFrom: { id: 'copy' },
    userIdTo: 'ines',
    userProfileTo: { id: 'copy' },
    order: { listingId: 'mug', listingSnapshot: { name: 'Mug' }, variantId: 'ink' },
    sellerId: 'ines',
    emoji: 'smile',
  };
  expect(messageItemToMessage(message)).toMatchObject({
    type: 'review',
    key: 'm1',
    author: { id: 'ann' },
    to: { id: 'ines' },
    emoji: 'smile',
    listings: [{ id: 'mug', name: 'Mug' }],
    variantId: 'ink',
  });
  const thanks = messageItemToMessage({
    ...message,
    purpose: 'thankYou',
    order: { listingSnapshot: { name: 'Mug' } },
  });
  expect(thanks).toMatchObject({ type: 'thank-you', sellerId: 'ines', listings: undefined });
  expect(thanks).not.toHaveProperty('emoji');
});

it('removes unknown fields from a variant’s weight, and lets the caller override the listing’s fields', () => {
  const weight = { type: 'poundWithOunce', lbValue: 2, ozValue: 3, stray: true } as const;
  const listing = storeListingItemToListing(
    { id: 'mug', status: null, createdAt: null, variants: [{ id: 'ink', weight }], storeFrontName: 'Old' },
    { storeFrontName: 'Moss & Clay' },
  );
  expect(listing).toEqual({
    id: 'mug',
    storeFrontName: 'Moss & Clay',
    variants: [{ id: 'ink', weight: { type: 'poundWithOunce', lbValue: 2, ozValue: 3 } }],
  });
});
