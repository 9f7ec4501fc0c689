import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { APIErrorWrapper } from '@/api/errors';
import { provideCloud } from '@/services/cloud';
import { GiveawayServiceHelper } from './GiveawayServiceHelper';

const hub = createHub();
const window = provideCloud(openClient(hub));
const show = { type: 'liveShow', liveStreamId: 'kiln' } as const;
const path = 'liveStreams/kiln/giveawayItems/mug';
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

test('the conditions are checked after changes, at most once a second, and stay unmet if a check fails', async () => {
  jest.useFakeTimers();
  const check = jest.fn().mockRejectedValue(new APIErrorWrapper('UNAVAILABLE', 'Try again'));
  const giveaways = new GiveawayServiceHelper(
    { liveStreamGiveawayItemApiControllerCheckEntrantEligibility: check } as never,
    {} as never,
  );
  hub.accounts.put({ uid: 'ann' });
  hub.documents.set(path, { status: 'created', criteria: ['ShareToEnter'] });
  let unmatched: string[] | undefined;
  const watching = giveaways.getGiveawayUnmatchedConditions(show, 'mug').subscribe((conditions) => {
    unmatched = conditions;
  });
  const after = async (time: number) => {
    await pass(time);
    return [check.mock.calls.length, unmatched];
  };
  expect(await after(100)).toEqual([0, []]);

  void window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  expect(await after(200)).toEqual([1, ['Share']]);

  check.mockResolvedValue(undefined);
  giveaways.notifyUnmatchedConditionsMayChanged(show, 'mug');
  await pass(200);
  giveaways.notifyUnmatchedConditionsMayChanged(show, 'mug');
  expect(await after(500)).toEqual([1, ['Share']]);
  expect(await after(3000)).toEqual([2, []]);

  giveaways.notifyUnmatchedConditionsMayChanged(show, 'another');
  hub.documents.update(path, { totalEntrants: 1 });
  expect(await after(100)).toEqual([3, []]);
  hub.documents.update(path, { status: 'finished' });
  expect(await after(100)).toEqual([3, []]);
  watching.unsubscribe();
});
