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
  'switchMapIf passes on a non-matching value as it is, and ends the previous value’s stream',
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
  'shareReplayWithDelay keeps its source subscription for the delay after the last subscriber leaves',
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
  'the list operators combine and filter lists, and skip an unchanged list',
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

test('memorize caches one result for each argument, even if the result is undefined', () => {
  const make = jest.fn((uid: string) => (uid ? new Subject() : undefined));
  const streamOf = memorize(make);
  expect(streamOf('ann')).toBe(streamOf('ann'));
  expect(streamOf('')).toBe(streamOf(''));
  expect(make).toHaveBeenCalledTimes(2);
});
