import { Subject } from 'rxjs';
import { processUpvoteSignal } from './processUpvoteSignal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const SECOND = 1000;

/** Returns each change of the pinned comment: "4 a2" is comment `a` with a total of 2 from second 4 on, "-" is none. */
const pin = (...upvotes: [second: number, commentId: string, total: number][]) => {
  const upvotes$ = new Subject<{ commentId: string; total: number }>();
  const seen: string[] = [];
  const start = Date.now();
  upvotes$
    .pipe(processUpvoteSignal({ pinTime: 6 * SECOND, additionalTime: 6 * SECOND }))
    .subscribe((pinned) =>
      seen.push(`${(Date.now() - start) / SECOND} ${pinned ? pinned.commentId + pinned.total : '-'}`),
    );
  for (const [second, commentId, total] of upvotes) {
    jest.advanceTimersByTime(start + second * SECOND - Date.now());
    upvotes$.next({ commentId, total });
  }
  jest.advanceTimersByTime(60 * SECOND);
  return seen.join(', ');
};

test.each([
  [
    'two upvoted comments are pinned one after the other',
    [
      [0, 'a', 1],
      [1, 'b', 1],
    ],
    '0 -, 0 a1, 6 b1, 12 -',
  ],
  [
    'a further upvote keeps a comment pinned for longer',
    [
      [0, 'a', 1],
      [1, 'b', 1],
      [4, 'a', 2],
    ],
    '0 -, 0 a1, 4 a2, 10 b1, 16 -',
  ],
  [
    'a comment that waited is pinned with its latest number of upvotes',
    [
      [0, 'a', 1],
      [1, 'b', 1],
      [2, 'c', 1],
      [3, 'b', 2],
    ],
    '0 -, 0 a1, 6 b2, 12 c1, 18 -',
  ],
] as [string, [number, string, number][], string][])('%s', (_name, upvotes, pinned) => {
  expect(pin(...upvotes)).toBe(pinned);
});

test('unsubscribing clears the timer', () => {
  const upvotes$ = new Subject<{ commentId: string }>();
  const subscription = upvotes$.pipe(processUpvoteSignal({ pinTime: 1, additionalTime: 1 })).subscribe();
  upvotes$.next({ commentId: 'a' });
  expect(jest.getTimerCount()).toBe(1);
  subscription.unsubscribe();
  expect(jest.getTimerCount()).toBe(0);
  expect(upvotes$.observed).toBe(false);
});
