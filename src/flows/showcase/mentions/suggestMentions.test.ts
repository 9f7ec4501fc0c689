/*
 * Tests the suggestion pipeline with fake timers, so that the half second of quiet before a search
 * can be stepped through exactly. The helper feeds text into the pipeline and returns the latest
 * emission as a string of ids and mention types.
 */
import { Subject } from 'rxjs';
import type { MentionSuggestion, MentionType } from './MentionSuggestion';
import { suggestMentions } from './suggestMentions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const person = (userId: string, mentionType: MentionType = 'recentlyMentioned'): MentionSuggestion => ({
  userId,
  firstName: `${userId.charAt(0).toUpperCase()}${userId.slice(1)}`,
  mentionType,
});

const open = () => {
  const text$ = new Subject<string>();
  // The author ann appears twice and bob is also a recent mention, so every expected list checks
  // the removal of duplicates too.
  const authors = jest.fn(() => [person('ann'), person('bob'), person('ann')]);
  const search = jest.fn(async (_query: string) => [
    person('ann', 'followers'),
    person('andy', 'liveAudience'),
  ]);
  let shown = '';
  suggestMentions({ text$, authors, search, recent: () => [person('bob', 'followers')] }).subscribe(
    (people) => {
      shown = people.map(({ userId, mentionType }) => `${userId} ${mentionType}`).join(', ');
    },
  );
  // Even with a quiet time of 0 the await lets pending promises settle before the result is read.
  const write = async (text: string, quiet = 0) => {
    text$.next(text);
    await jest.advanceTimersByTimeAsync(quiet);
    return shown;
  };
  return { write, authors, search };
};

const searched = 'ann followers, andy liveAudience';

test('"@" alone suggests known users, and the server is searched only after the user stops typing', async () => {
  const { write, authors, search } = open();
  expect(await write('hi @', 2000)).toBe('bob recentlyMentioned, ann recentlyMentioned');
  // 300 ms is less than the 500 ms of quiet, so no search starts. The next text cancels this
  // timer, which is why the server is asked once, for "an".
  expect(await write('hi @A', 300)).toBe('ann recentlyMentioned');
  expect(await write('hi @AN', 600)).toBe(searched);
  expect(search.mock.calls).toEqual([['an']]);
  expect(authors).toHaveBeenCalledTimes(1);
  // The space ends the mention. Typing it again counts as a new mention, so the authors are read a
  // second time, whereas they were read once for the three texts before.
  expect(await write('hi @AN ')).toBe('');
  expect(await write('hi @AN')).toBe('ann recentlyMentioned');
  expect(authors).toHaveBeenCalledTimes(2);
});

test('a failed search keeps the local suggestions, and the next letter searches again', async () => {
  const { write, search } = open();
  search.mockRejectedValueOnce(new Error('offline'));
  expect(await write('@an', 600)).toBe('ann recentlyMentioned');
  expect(await write('@ann', 600)).toBe(searched);
});

test('a search result that arrives after the text has changed is ignored', async () => {
  const { write, search } = open();
  search.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 1000, [person('old')])));
  await write('@an', 600);
  expect(await write('@b', 400)).toBe('bob recentlyMentioned');
  // Server results come first, and the local match bob is added behind them.
  expect(await write('@bo', 2000)).toBe(`${searched}, bob recentlyMentioned`);
});
