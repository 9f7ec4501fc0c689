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
  ['to nobody if it does not exist', undefined, false, false, false, false],
  ['to nobody if it was cancelled', { ...ongoing, status: 'CANCELED' }, true, false, false, false],
  ['to viewers and host while it is running', ongoing, false, false, true, true],
  ['only to the host if the time ran out without a bid', ongoing, false, true, false, true],
  ['to viewers and host if the time ran out after a bid', ongoing, true, true, true, true],
  ['to viewers and host if the winner has declined', closed(REJECTED), true, true, true, true],
  ['to nobody if the winner has accepted the item', closed(CONFIRMED), true, true, false, false],
])('an auction is displayed %s', (_, auction, hasBid, expired, viewer, host) => {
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
])('an auction with %j shows the right status text and emoji', (state, top, label, price, emoji) => {
  const auction = { ...state, startingPrice: 20 };
  expect([auctionStatusLine(auction, top), statusEmoji(auction)]).toEqual([{ label, price }, emoji]);
});

test.each<
  [string, State, boolean, boolean, ReturnType<typeof manageAction>, cancels: boolean, words: string]
>([
  ['the auction has bids', ongoing, true, false, { type: 'finish' }, true, 'ONGOING'],
  ['nobody has bid', ongoing, false, false, { type: 'cancel', isTimeOver: false }, true, 'ONGOING'],
  [
    'nobody has bid before the time ran out',
    ongoing,
    false,
    true,
    { type: 'cancel', isTimeOver: true },
    true,
    'ONGOING',
  ],
  [
    'the winner waits for the item',
    closed(),
    true,
    true,
    { type: 'sendItem', isReady: false },
    true,
    'FINISHED',
  ],
  ['the item was sent to the winner', closed(PROCESSING), true, true, undefined, false, 'FINISHED ▶ SENT'],
  [
    'the winner has declined',
    closed(REJECTED),
    true,
    true,
    { type: 'sendItem', isReady: false },
    true,
    'FINISHED ▶ DECLINED',
  ],
  [
    'a newer server writes the status of a declined item without a blank',
    closed('REJECTED' as typeof REJECTED),
    true,
    true,
    { type: 'sendItem', isReady: false },
    true,
    '',
  ],
  [
    'a newer server reports a status that may mean that the item was paid',
    closed('PAID' as typeof CONFIRMED),
    true,
    true,
    undefined,
    false,
    '',
  ],
  ['the auction was cancelled', { ...ongoing, status: 'CANCELED' }, true, false, undefined, false, 'CANCEL'],
])(
  'the host sees the right actions and status when %s',
  (_, auction, hasBids, expired, action, cancels, words) => {
    expect(manageAction(auction, hasBids, expired)).toEqual(action);
    expect(canCancelAuction(auction)).toBe(cancels);
    expect(
      auctionStatusWords(auction)
        .map(({ text }) => text)
        .join(''),
    ).toBe(words);
  },
);

test('the countdown ring empties over the whole auction, and again during the closing countdown', () => {
  const phases = { durationInSeconds: 60, countdownThresholdInSeconds: 15 };
  const shares = [Number.POSITIVE_INFINITY, 60, 30, 15, 7.5, 0, -1].map((left) => arcShare(left, phases));
  expect(shares).toEqual([0, 1, 0.5, 1, 0.5, 0, 0]);
});

test('the last seconds are counted down from five, or from the next whole second if the viewer joins later', () => {
  const counted = (first: number, ...left: number[]) =>
    left.map((seconds) => flashingSecond(seconds, first)).join(' ');
  expect(counted(firstFlash(60), 6, 5, 4.2, 3, 0.1, 0)).toBe('0 5 5 3 1 0');
  expect(counted(firstFlash(3.4), 3.4, 3, 2.1)).toBe('0 3 3');
  expect(counted(firstFlash(4.6), 4.6)).toBe('5');
});
