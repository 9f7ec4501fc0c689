import { Subject } from 'rxjs';
import { isMutedShown$, isPoorConnectionShown$ } from './notices';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Returns the changes of the notice, each with its second. */
const follow = (
  notice: typeof isMutedShown$,
  reports: [second: number, report: boolean][],
  until: number,
) => {
  const reports$ = new Subject<boolean>();
  const changes: [second: number, isShown: boolean][] = [];
  const start = Date.now();
  let isShown = false;
  const following = notice(reports$).subscribe((now) => {
    if (now !== isShown) changes.push([(Date.now() - start) / 1000, now]);
    isShown = now;
  });
  for (const [second, report] of reports) setTimeout(() => reports$.next(report), second * 1000);
  jest.advanceTimersByTime(until * 1000);
  following.unsubscribe();
  return changes;
};

test.each<[string, [number, boolean][], [number, boolean][]]>([
  ['a short connection problem shows no notice', [[0, true], [0.9, false]], []], // biome-ignore format: a table
  ['a lasting connection problem shows the notice repeatedly', [[0, true]], [[3, true], [8, false], [33, true], [38, false]]], // biome-ignore format: a table
  ['the notice disappears soon after the connection problem has ended', [[0, true], [4, false]], [[3, true], [5, false]]], // biome-ignore format: a table
])('%s', (_, reports, changes) => {
  expect(follow(isPoorConnectionShown$, reports, 60)).toEqual(changes);
});

test('a host sees the notice about being muted only after staying muted for a while', () => {
  expect(follow(isMutedShown$, [[0, true], [4, false], [10, true], [20, false]], 60)).toEqual([[15, true], [20, false]]); // biome-ignore format: a table
});
