import { NEVER, of, Subject } from 'rxjs';
import { type RunHelpers, TestScheduler } from 'rxjs/testing';
import { combineLatestArray } from './combineLatestArray';
import { combineLatestFrom } from './combineLatestFrom';
import { distinctUntilInputsShallowChanged } from './distinctUntilInputsShallowChanged';
import { filterWith } from './filterWith';
import { memorize } from './memorize';
import { shareReplayWithDelay } from './shareReplayWithDelay';
import { switchMapIf } from './switchMapIf';

const inVirtualTime = (run: (helpers: RunHelpers) => void) => () =>
  new TestScheduler((actual, expected) => expect(actual).toEqual(expected)).run(run);

test(
  'a value that stands for itself ends the stream of the one before',
  inVirtualTime(({ hot, cold, expectObservable }) => {
    const shows = hot(' a--b--|');
    const live = cold('  -xxxxx');
    expectObservable(
      shows.pipe(
        switchMapIf(
          (show) => show === 'a',
          () => live,
        ),
      ),
    ).toBe('-xxb--|');
  }),
);

test(
  'a connection outlives its last reader by the delay, and no longer',
  inVirtualTime(({ cold, expectObservable, expectSubscriptions }) => {
    const source = cold('a-b');
    const shared = source.pipe(shareReplayWithDelay({ bufferSize: 1 }, 100));
    expectObservable(shared, '^--!').toBe('a-b');
    expectObservable(shared, '102ms ^!').toBe('102ms b');
    expectObservable(shared, '204ms ^!').toBe('204ms a');
    expectSubscriptions(source.subscriptions).toBe(['^ 202ms !', '204ms ^ 100ms !']);
  }),
);

test(
  'lists join, filter and pass only when they changed',
  inVirtualTime(({ hot, cold, expectObservable }) => {
    expectObservable(combineLatestArray([])).toBe('(a|)', { a: [] });
    expectObservable(combineLatestArray([NEVER, of(1)])).toBe('-');
    const values = { a: [1, 2, 3], b: [1, 2, 3], c: [1, 2], o: [1, 3], e: [2] };
    const isOdd = (item: number) => item % 2 === 1;
    const tests$ = cold('--o--e', { o: isOdd, e: (item: number) => !isOdd(item) });
    expectObservable(cold('a', values).pipe(filterWith(tests$))).toBe('--o--e', values);
    expectObservable(hot('a-b-c', values).pipe(distinctUntilInputsShallowChanged())).toBe('a---c', values);
    expectObservable(cold('a-b').pipe(combineLatestFrom(cold('-x-y'), (a, b) => a + b))).toBe('-123', {
      1: 'ax',
      2: 'bx',
      3: 'by',
    });
  }),
);

test('one result for one argument, even if it is nothing', () => {
  const make = jest.fn((uid: string) => (uid ? new Subject() : undefined));
  const streamOf = memorize(make);
  expect(streamOf('ann')).toBe(streamOf('ann'));
  expect(streamOf('')).toBe(streamOf(''));
  expect(make).toHaveBeenCalledTimes(2);
});
