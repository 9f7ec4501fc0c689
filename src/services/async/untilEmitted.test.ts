import { concat, NEVER, of, Subject } from 'rxjs';
import { untilRecordChanged } from './untilEmitted';

interface Store {
  name: string;
  code: string;
  bio: string;
  tags: string[];
}

const before: Partial<Store> = { name: 'Cuddle Post', code: 'HUG' };
const same: Store = { name: 'Cuddle Post', code: 'HUG', bio: '', tags: [] };

test.each<[string, Store, Partial<Store>[], isAtOnce: boolean]>([
  ['at once if nothing was changed', same, [], true],
  ['at once if only spaces were added', { ...same, name: ' Cuddle Post ', bio: ' ' }, [], true],
  [
    'after a timeout if only another field was updated',
    { ...same, name: 'Hug Post' },
    [{ ...before, code: 'PUH' }],
    false,
  ],
  [
    'after a timeout if only one of two changes has arrived',
    { ...same, name: 'Hug Post', bio: 'Bears' },
    [{ name: 'Hug Post' }],
    false,
  ],
  [
    'at once if the server stores the change in upper case',
    { ...same, code: 'post' },
    [{ ...before, code: 'POST' }],
    true,
  ],
])('a saved form closes %s', async (_, saved, news, isAtOnce) => {
  jest.useFakeTimers();
  const close = jest.fn();
  void untilRecordChanged(concat(of(before, ...news), NEVER), before, saved).then(close);
  await jest.advanceTimersByTimeAsync(2000);
  expect(close).toHaveBeenCalledTimes(isAtOnce ? 1 : 0);
  // The form closes in the end, whatever the database emits.
  await jest.advanceTimersByTimeAsync(2000);
  expect(close).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a saved form also closes if the updates from the database fail', async () => {
  const news$ = new Subject<Partial<Store>>();
  const closed = untilRecordChanged(news$, before, { ...same, name: 'Hug Post' });
  news$.error(new Error('permission-denied'));
  await closed;
});
