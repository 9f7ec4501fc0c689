import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Store } from '@/domain/show/Store';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { provideCloud } from '@/services/cloud';
import { previewOf } from './getSharingSocialInfo';
import { getSmsSharingText, sharingTexts } from './sharingTexts';

const ines = { id: 'ines', storeFrontName: 'Moss' };
const ann = { id: 'ann', firstName: 'Ann', lastName: 'Lee' };
const liveStream = { id: 'kiln', title: 'Kiln', primary: { userId: 'ines', profile: ines } } as LiveStream;
const announced = {
  id: 'next',
  title: 'Glaze',
  userId: 'ines',
  user: ines,
  coverImage: 'next.webp',
} as UpcomingShow;
const next = CurrentShow.UpcomingShow.create(announced);
const begun = CurrentShow.UpcomingShow.create({ ...announced, liveStreamId: 'kiln' });
const live = CurrentShow.LiveShow.create(liveStream);
const store = { id: 'ines', name: 'Moss' } as Store;
const mug = { type: 'listing', sellerId: 'ines', listingId: 'mug', listingName: 'Mug' } as const;
const review = { type: 'review', id: 'r1', key: 'r1', listings: [{ id: 'mug' }] } as AnyVideo;

beforeAll(async () => {
  const hub = createHub();
  hub.accounts.put({ uid: 'ann' });
  provideCloud(await openSignedIn(hub, 'ann'));
});

const shop = "Shop Moss on Zezozoredaz. One-of-a-kind products you'll love!";
const tuneIn = "I'm watching Moss’s “Glaze” on Zezozoredaz! Tune in now!";
test.each<[string, SharingTarget, message: string, sms?: string]>([
  ['a listing in a live show', { ...mug, inShow: live }, 'OMG! Check out Moss’s "Mug" on Zezozoredaz!'],
  [
    'a listing in an announced show that has started',
    { ...mug, inShow: begun },
    'OMG! Check out Moss’s "Mug" on Zezozoredaz!',
  ],
  ['a listing before its show', { ...mug, inShow: next }, shop],
  ['an upcoming show', { type: 'show', show: next }, tuneIn],
  [
    'an announced show that has started',
    { type: 'show', show: begun },
    'I’m watching Moss on Zezozoredaz. Join me!',
    tuneIn,
  ],
  [
    'a live show',
    { type: 'show', show: live },
    'I’m watching Moss on Zezozoredaz. Join me!',
    'Hey! I’m watching Moss on Zezozoredaz. Join me!',
  ],
  [
    'the live show of a host without a store',
    {
      type: 'show',
      show: CurrentShow.LiveShow.create({ ...liveStream, primary: { userId: 'ann', profile: ann } }),
    },
    'I’m watching Ann L. on Zezozoredaz. Join me!',
    'Hey! I’m watching Ann L. on Zezozoredaz. Join me!',
  ],
  [
    'a seller',
    { type: 'profile', profile: ines },
    'I love this store, Moss on Zezozoredaz. Check it out! ',
    'I love this store, Moss on Zezozoredaz. Check it out!',
  ],
  [
    'the user’s own store',
    { type: 'profile', profile: { ...ann, storeFrontName: 'Lee’s' } },
    'Check out my store, Lee’s on Zezozoredaz!',
  ],
])('%s has its own sharing text', (_what, target, message, sms = message) => {
  expect(sharingTexts(target).message).toBe(message);
  expect(getSmsSharingText('link', target)).toBe(`${sms}\n\nlink`);
});

test('the preview of a shared link describes the shared item and names the user who recommends it', () => {
  const preview = (target: SharingTarget, me: typeof ann | null = ann) => previewOf(target, me);
  const profile = { type: 'profile', profile: ines, store } as const;
  expect(preview(profile).description).toBe('Ann Lee thinks you should check out Moss on Zezozoredaz!');
  expect(preview(profile, null).description).toBe('I thinks you should check out Moss on Zezozoredaz!');
  expect(preview({ type: 'profile', profile: ines })).toMatchObject({ title: 'Zezozoredaz!' });
  expect(preview({ type: 'show', show: next }, null)).toEqual({
    title: 'Moss on Zezozoredaz!',
    description: 'Join me and watch Moss’s live show on Zezozoredaz!',
    image: 'next.webp',
  });
  expect(preview({ type: 'review', message: review }).description).toBe(
    'Got this product on Zezozoredaz. Check it out!',
  );
});
