import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { Timestamp } from '@/wire/values';
import { findReceivedGift } from './findReceivedGift';

const hub = createHub();
const window = provideCloud(openClient(hub));

const signIn = async (uid: string) => {
  hub.accounts.put({ uid });
  await window.auth.signInWithCustomToken(hub.accounts.customToken(uid));
};
const give = (id: string, receiverId: string, referralGiftId: string, expiry: number, received = false) =>
  hub.documents.set(`sentReferralGifts/${id}`, {
    receiverId,
    referralGiftId,
    received,
    expiredAt: Timestamp.fromMillis(expiry),
  });

test('the link’s own gift is found, or else the unclaimed one that expires last, even if it has expired', async () => {
  await signIn('ann');
  give('a', 'ann', 'tea', 1000);
  give('b', 'ann', 'mug', 2000);
  give('c', 'ann', 'book', 2000);
  give('d', 'ann', 'candle', 3000, true);
  const found = async (id: string) => (await findReceivedGift(id, { isOnItsWay: false }))?.id;
  expect([await found('tea'), await found('candle')]).toEqual(['a', 'c']);
});

test('only a user who has just signed in through the link waits for the gift, and for five seconds at most', async () => {
  await signIn('bo');
  expect(await findReceivedGift('tea', { isOnItsWay: false })).toBeUndefined();
  const coming = findReceivedGift('tea', { isOnItsWay: true });
  await sleep(50);
  give('e', 'bo', 'tea', 1000);
  expect((await coming)?.id).toBe('e');

  await signIn('cy');
  jest.useFakeTimers();
  const never = findReceivedGift('tea', { isOnItsWay: true });
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(await never).toBeUndefined();
});
