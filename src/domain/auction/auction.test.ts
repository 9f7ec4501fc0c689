import { Timestamp } from '@/wire/values';
import { type AuctionTimerSettings, elapsedShare, nextEndTime } from './auctionTimer';
import { augmentedListingForAuctionBidPrice } from './augmentedListingForAuctionBidPrice';
import {
  type AuctionMoment,
  bidButtonState,
  bidButtonText,
  isAuctionOver,
  isBidButtonShown,
  isOpenForBids,
} from './bidButtonState';
import { currentPriceOf, keptBid, nextBidAt } from './bidPrices';
import { incrementsAtPrice } from './incrementsAtPrice';
import {
  deleteBackward,
  emptyEntry,
  type PriceEntry,
  priceOfEntry,
  typeDigit,
  writeText,
} from './priceEntry';
import {
  defaultStartingBid,
  lowestStartingBid,
  readCountdownSeconds,
  readStartingBid,
  startingBidProblem,
} from './startingBid';

const ongoing = { status: 'ONGOING', sendItemStatus: 'NONE' } as const;
const closed = { status: 'CLOSED', sendItemStatus: 'PROCESSING' } as const;
const mine = { userId: 'me' };
const theirs = { userId: 'ann' };

test.each<
  [string, Partial<AuctionMoment>, string | undefined, string, { open?: true; over?: true; shown?: true }]
>([
  ['there is no auction', {}, 'me', '', { over: true }],
  ['nobody has bid', { auction: ongoing }, 'me', 'Bid $21.00', { open: true, shown: true }],
  [
    'a signed-out visitor watches',
    { auction: ongoing, currentBid: theirs },
    undefined,
    'Bid $21.00',
    { open: true, shown: true },
  ],
  [
    'the user is outbid',
    { auction: ongoing, currentBid: theirs },
    'me',
    'Bid $21.00',
    { open: true, shown: true },
  ],
  ['the user leads', { auction: ongoing, currentBid: mine }, 'me', 'Bid Sent', { shown: true }],
  ['the time ran out without a bid', { auction: ongoing, expired: true }, 'me', 'Bid Ended', { over: true }],
  [
    'the time ran out after a bid',
    { auction: ongoing, currentBid: theirs, expired: true },
    'me',
    'Bid $21.00',
    { over: true, shown: true },
  ],
  [
    'the host has closed the auction',
    { auction: closed, currentBid: theirs },
    'me',
    'Bid Closed',
    { over: true, shown: true },
  ],
  [
    'the winner has accepted the item',
    { auction: { ...closed, sendItemStatus: 'CONFIRMED' }, currentBid: theirs },
    'me',
    'Bid Closed',
    { over: true },
  ],
])(
  'the bid button has the right text and state when %s',
  (_case, given, me, text, { open = false, over = false, shown = false }) => {
    const moment: AuctionMoment = { auction: undefined, currentBid: undefined, expired: false, ...given };
    const looks = { bidPrice: 21, collapsed: false };
    expect({
      text: bidButtonText(bidButtonState(moment, me), looks),
      open: isOpenForBids(moment, me),
      over: isAuctionOver(moment),
      shown: isBidButtonShown(moment),
    }).toEqual({ text, open, over, shown });
  },
);

test('bid increments grow with the price, and the next bid is rounded to the cent', () => {
  expect(incrementsAtPrice(3)).toEqual([1, 2, 3, 5, 8, 10, 20, 50, 100]);
  expect([24.99, 99.99, 150, 5000].map((price) => incrementsAtPrice(price)[0])).toEqual([2, 3, 3, 100]);
  expect(nextBidAt(12.99).nextDefaultBidPrice).toBe(13.99);
  expect(nextBidAt(undefined)).toMatchObject({ increments: [0], nextDefaultBidPrice: 0 });
  expect(currentPriceOf({ startingPrice: 20 }, undefined)).toBe(20);
  expect(currentPriceOf({ startingPrice: 20 }, { bidPrice: 24 })).toBe(24);
});

test('with a custom increment, a price set by the viewer is kept until bids reach it or another auction begins', () => {
  const composed = { price: 40, auctionId: 'a', nextDefaultBidPrice: 32 };
  const now = { auctionId: 'a', currentPrice: 30, nextDefaultBidPrice: 32, customIncrement: undefined };
  const risen = { ...now, currentPrice: 32, nextDefaultBidPrice: 34 };
  expect(keptBid(composed, now)).toBe(composed);
  expect(keptBid(composed, risen)).toBe(undefined);
  expect(keptBid(composed, { ...risen, customIncrement: 10 })).toBe(composed);
  expect(
    keptBid(composed, { ...risen, customIncrement: 10, currentPrice: 40, nextDefaultBidPrice: 42 }),
  ).toBe(undefined);
  expect(keptBid(composed, { ...now, customIncrement: 10, auctionId: 'b' })).toBe(undefined);
});

const settings: AuctionTimerSettings = {
  startedAt: 0,
  durationInSeconds: 60,
  countdownThresholdInSeconds: 15,
  serverTimestamp: 0,
  clientTimestamp: 0,
};

test.each([
  ['no bid', undefined, 10, 0, 60],
  ['an early bid', 30, 31, 60, 60],
  ['a bid 2 s before the end', 58, 58, 60, 73],
  ['a bid within the grace period', 60.5, 60.6, 60, 75.5],
  ['a bid that arrives late, when the auction already seemed over', 60.5, 70, 0, 75.5],
  ['the last bid was removed and the previous one still extends the time', 59, 70, 80, 74],
  ['the last bid was removed and the previous one is too old to extend the time', 20, 70, 80, 80],
])('the auction ends at the right time after %s', (_case, bidAt, now, endTime, end) => {
  const bid = bidAt === undefined ? undefined : { createdAt: Timestamp.fromMillis(bidAt * 1000) };
  expect(nextEndTime({ settings, bid, endTime: endTime * 1000, now: now * 1000 })).toBe(end * 1000);
});

test('the time bar runs down over the whole auction, and again during the closing countdown', () => {
  const shares = [60, 30, 15, 7.5, 0, 75, Number.POSITIVE_INFINITY].map((left) =>
    elapsedShare(left, settings),
  );
  expect(shares).toEqual([0, 0.5, 0, 0.5, 1, 0, 0]);
  expect(elapsedShare(10, undefined)).toBe(0);
});

const type = (keys: string, from: PriceEntry = emptyEntry) =>
  [...keys].reduce(
    (entry, key) => (key === '<' ? deleteBackward(entry) : typeDigit(entry, Number(key))),
    from,
  );
const at = (text: string, start: number, end = start): PriceEntry => ({ text, selection: { start, end } });

test.each<[string, PriceEntry, string, PriceEntry]>([
  ['ignores a leading zero', emptyEntry, '0', at('', 0)],
  ['accepts a five after an ignored zero', emptyEntry, '05', at('5', 1)],
  ['inserts a digit in the middle', at('12', 1), '9', at('192', 2)],
  ['replaces a selection with a digit', at('123', 1, 2), '9', at('193', 2)],
  ['deletes a selection', at('123', 1, 2), '<', at('13', 1)],
  ['drops a zero that would lead after a deletion', at('105', 1), '<', at('5', 0)],
  ['deletes nothing at the start', at('12', 0), '<', at('12', 0)],
  ['ignores a digit that does not fit', at('1234567890', 10), '1', at('1234567890', 10)],
])('the keypad %s', (_case, before, keys, after) => {
  expect(type(keys, before)).toEqual(after);
});

test('an empty keypad entry has no price', () => {
  expect([type('30'), type('3<')].map(priceOfEntry)).toEqual([30, undefined]);
});

test.each([
  ['250.00', '250.00', 250],
  ['$1,250.00', '1,250.00', 1250],
  ['250,00', '250,00', 250],
  ['250.75', '250.', 250],
  ['05', '05', 5],
  ['.', '.', undefined],
  ['12345678901', '1234567890', 1_234_567_890],
])('"%s", typed on a real keyboard, is shown as "%s" and means a price of %p', (written, text, price) => {
  const entry = writeText(emptyEntry, written);
  expect([entry.text, priceOfEntry(entry)]).toEqual([text, price]);
});

test('an auction starts at the sale price by default, and never below a brand partner’s price', () => {
  const listing = { id: 'bear', price: 30, discountPrice: 25, variants: [{ id: 'small', price: 20 }] };
  const supplied = { ...listing, dropshipDetails: { supplierId: 'brand' } };
  expect(defaultStartingBid(listing)).toBe(25);
  expect(defaultStartingBid({ id: 'unpriced' })).toBe(0);
  expect(startingBidProblem(1, lowestStartingBid(listing))).toBeUndefined();
  expect(startingBidProblem(20, lowestStartingBid(supplied))).toBeUndefined();
  expect(startingBidProblem(19.99, lowestStartingBid(supplied))).toBe(
    'Starting bid price must be greater than $20.00 for dropship products. ',
  );
  expect(['12.346', '1,250', '', 'abc', '-3'].map((text) => readStartingBid(text, 20))).toEqual([
    12.35, 1250, 20, 20, 20,
  ]);
  expect([5, 6, '8', undefined].map(readCountdownSeconds)).toEqual([15, 6, 15, 15]);
});

test('a variant won in an auction costs the winning bid, and the original listing is not modified', () => {
  const listing = {
    id: 'bear',
    price: 30,
    variants: [
      { id: 's', price: 9, discountPrice: 8 },
      { id: 'm', price: 11 },
    ],
  };
  const won = augmentedListingForAuctionBidPrice(listing, 's', 50);
  expect(won).toEqual({
    ...listing,
    variants: [
      { id: 's', price: 50 },
      { id: 'm', price: 11 },
    ],
  });
  expect(augmentedListingForAuctionBidPrice(listing, 'gone', 50)).toEqual(listing);
  expect(augmentedListingForAuctionBidPrice(listing, undefined, 50).price).toBe(50);
  expect(listing.variants[0]?.price).toBe(9);
});

test.each([
  [24.98, 24.99, 1, 2],
  [99.98, 99.99, 2, 3],
  [199.98, 199.99, 3, 5],
  [349.98, 349.99, 5, 8],
  [499.98, 499.99, 8, 10],
  [999.98, 999.99, 10, 20],
  [1999.98, 1999.99, 20, 50],
  [3999.98, 3999.99, 50, 100],
])('between $%d and $%d the default bid increment rises from %d to %d', (below, at, before, after) => {
  expect([incrementsAtPrice(below)[0], incrementsAtPrice(at)[0]]).toEqual([before, after]);
});
