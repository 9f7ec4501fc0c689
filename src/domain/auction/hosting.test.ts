import { SendItemStatus } from '@/domain/enums/giveaways';
import { auctionStatusLine, statusEmoji } from './auctionStatusLine';
import { arcShare, firstFlash, flashingSecond } from './countdownRing';
import type { LiveStreamAuction } from './LiveStreamAuction';
import { auctionStatusWords, canCancelAuction, manageAction } from './manageAction';
import { shouldDisplayAuction } from './shouldDisplayAuction';

type State = Pick<LiveStreamAuction, 'status' | 'sendItemStatus'>;
const { PROCESSING, CONFIRMED, REJECTED } = SendItemStatus;
const ongoing: State = { status: 'ONGOING', sendItemStatus: 'NONE' };
const closed = (sendItemStatus: State['sendItemStatus'] = 'NONE'): State => ({
  status: 'CLOSED',
  sendItemStatus,
});
const bid = { id: 'bid', bidPrice: 25 };

test.each<[string, State | undefined, boolean, boolean, viewer: boolean, host: boolean]>([
  ['nothing is auctioned', undefined, false, false, false, false],
  ['it was cancelled', { ...ongoing, status: 'CANCELED' }, true, false, false, false],
  ['it runs', ongoing, false, false, true, true],
  ['time ran out on nobody', ongoing, false, true, false, true],
  ['time ran out on a bid', ongoing, true, true, true, true],
  ['the winner has declined', closed(REJECTED), true, true, true, true],
  ['the winner has it', closed(CONFIRMED), true, true, false, false],
])('whether an auction is spoken of when %s', (_, auction, hasBid, expired, viewer, host) => {
  const shown = (isHost: boolean) => shouldDisplayAuction(auction, hasBid ? bid : undefined, expired, isHost);
  expect([shown(false), shown(true)]).toEqual([viewer, host]);
});

test.each<[State, typeof bid | undefined, string, number | undefined, string]>([
  [ongoing, undefined, 'Starting bid ▶︎ ', 20, '👍'],
  [ongoing, bid, 'Top bid ▶︎ ', 25, '👍'],
  [closed(), bid, 'Winner bid ▶ ', 25, '👍'],
  [closed(PROCESSING), bid, 'Send to: ', undefined, '👍'],
  [closed(REJECTED), bid, 'Declined by: ', undefined, '😟'],
  [closed(CONFIRMED), bid, 'Received by: ', undefined, '🤝'],
])('what is said of %j', (state, top, label, price, emoji) => {
  const auction = { ...state, startingPrice: 20 };
  expect([auctionStatusLine(auction, top), statusEmoji(auction)]).toEqual([{ label, price }, emoji]);
});

test.each<
  [string, State, boolean, boolean, ReturnType<typeof manageAction>, cancels: boolean, words: string]
>([
  ['it has bids', ongoing, true, false, { type: 'finish' }, true, 'ONGOING'],
  ['nobody has bid', ongoing, false, false, { type: 'cancel', isTimeOver: false }, true, 'ONGOING'],
  ['nobody has bid in time', ongoing, false, true, { type: 'cancel', isTimeOver: true }, true, 'ONGOING'],
  ['the winner waits', closed(), true, true, { type: 'sendItem', isReady: false }, true, 'FINISHED'],
  ['the item is on its way', closed(PROCESSING), true, true, undefined, false, 'FINISHED ▶ SENT'],
  [
    'the winner has declined',
    closed(REJECTED),
    true,
    true,
    { type: 'sendItem', isReady: false },
    true,
    'FINISHED ▶ DECLINED',
  ],
  ['it was cancelled', { ...ongoing, status: 'CANCELED' }, true, false, undefined, false, 'CANCEL'],
])('what a host can do when %s', (_, auction, hasBids, expired, action, cancels, words) => {
  expect(manageAction(auction, hasBids, expired)).toEqual(action);
  expect(canCancelAuction(auction)).toBe(cancels);
  expect(
    auctionStatusWords(auction)
      .map(({ text }) => text)
      .join(''),
  ).toBe(words);
});

test('the ring empties over the whole time, and once more over the closing countdown', () => {
  const phases = { durationInSeconds: 60, countdownThresholdInSeconds: 15 };
  const shares = [Number.POSITIVE_INFINITY, 60, 30, 15, 7.5, 0, -1].map((left) => arcShare(left, phases));
  expect(shares).toEqual([0, 1, 0.5, 1, 0.5, 0, 0]);
});

test('the last seconds are counted from five, or from the next whole one for whoever comes later', () => {
  const counted = (first: number, ...left: number[]) =>
    left.map((seconds) => flashingSecond(seconds, first)).join(' ');
  expect(counted(firstFlash(60), 6, 5, 4.2, 3, 0.1, 0)).toBe('0 5 5 3 1 0');
  expect(counted(firstFlash(3.4), 3.4, 3, 2.1)).toBe('0 3 3');
  expect(counted(firstFlash(4.6), 4.6)).toBe('5');
});
