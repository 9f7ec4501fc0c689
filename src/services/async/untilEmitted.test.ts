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
  ['nothing was changed', same, [], true],
  ['only blanks were added', { ...same, name: ' Cuddle Post ', bio: ' ' }, [], true],
  ['another field has news', { ...same, name: 'Hug Post' }, [{ ...before, code: 'PUH' }], false],
  ['one of two changes has come', { ...same, name: 'Hug Post', bio: 'Bears' }, [{ name: 'Hug Post' }], false],
  ['the server writes it in its own way', { ...same, code: 'post' }, [{ ...before, code: 'POST' }], true],
])('a form closes at the right time when %s', async (_, saved, news, isAtOnce) => {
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

test('what was saved is no failure when there are no news of it', async () => {
  const news$ = new Subject<Partial<Store>>();
  const closed = untilRecordChanged(news$, before, { ...same, name: 'Hug Post' });
  news$.error(new Error('permission-denied'));
  await closed;
});
