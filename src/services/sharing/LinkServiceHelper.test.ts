import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import type { CreateLinkRequest } from '@/api/models/links';
import type { ShareTarget } from '@/domain/sharing/ShareTarget';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Store } from '@/domain/show/Store';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { provideCloud } from '@/services/cloud';
import { appEnvironment } from '@/services/environment';
import { LinkServiceHelper } from './LinkServiceHelper';

const hub = createHub();
const cloud = provideCloud(openClient(hub));
hub.documents.set('profiles/named', { urlCode: 'mossandclay' });
hub.documents.set('profiles/plain', { firstName: 'Ann' });

const asked: CreateLinkRequest[] = [];
const links = new LinkServiceHelper(
  {
    messageApiControllerCreateMessageLink: async ({ messageId }) => ({ shortLink: `short/${messageId}` }),
  },
  {
    linksApiControllerCreateLink: async ({ createLinkRequest }) => {
      asked.push(createLinkRequest);
      return { id: 'L1', shortLink: 'short', originalLink: 'long' };
    },
  },
);

const live = CurrentShow.LiveShow.create({ id: 'kiln', primary: { userId: 'ines' } } as LiveStream);
const replay = CurrentShow.Replay.create({ id: 'kiln' } as LiveStream);
const next = CurrentShow.UpcomingShow.create({ id: 'next', userId: 'ines' } as UpcomingShow);
const begun = CurrentShow.UpcomingShow.create({
  id: 'next',
  userId: 'ines',
  liveStreamId: 'kiln',
} as UpcomingShow);
const page = CurrentShow.Seller.create({ id: 'ines' }, { id: 'ines' } as Store);
const mug = { type: 'listing', sellerId: 'ines', listingId: 'mug' } as const;

const plainLinks: [ShareTarget, address: string][] = [
  [{ ...mug, inShow: live }, 'u_ines?present=listing_mug'],
  [{ ...mug, inShow: next }, 'products/ines/mug'],
  [{ type: 'giveaway', giveawayId: 'gift', inShow: next }, 'u_ines?present=giveaway_gift'],
  [{ type: 'profile', profileId: 'named' }, 'mossandclay'],
  [{ type: 'profile', profileId: 'plain' }, 'u_plain'],
  [{ type: 'store', storeId: 'ines' }, 'u_ines'],
  [{ type: 'upcomingShow', upcomingShowId: 'next' }, 'upcoming_show_next'],
  [{ type: 'liveShow', liveShowId: 'kiln' }, 'live_show_kiln'],
  [{ type: 'replay', liveShowId: 'kiln' }, 'show_replay_kiln'],
  [{ type: 'event', eventId: 'e1', eventUrlCode: 'market' }, 'market'],
  [{ type: 'eventTicket', eventId: 'e1', ticketId: 'seat' }, 'show_event_e1?present=listing_seat'],
  [{ type: 'promotion', promotionId: 'p1' }, 'show_promotion_p1'],
  [{ type: 'review', reviewId: 'r1' }, 'review/r1'],
  [{ type: 'kesclip', sellerId: 'ines', clipId: 'glaze' }, 'kesclip_v1/ines/glaze'],
];

// Node shares its `URLSearchParams` with the test files that run later.
afterEach(() => jest.restoreAllMocks());

test('a signed-out visitor shares the plain URL of a page, without a request to the server', async () => {
  // Safari before 17 and Chromium before 113 have no `size`.
  jest.spyOn(URLSearchParams.prototype, 'size', 'get').mockReturnValue(undefined as never);
  for (const [target, address] of plainLinks)
    expect(await links.createShareLink(target)).toBe(`${appEnvironment.url}/${address}`);
  expect(asked).toEqual([]);
  const extraQuery = { present: 'coupon_1', utm_source: 'a b' };
  expect(await links.createShareRawLink({ ...mug, inShow: live }, { extraQuery })).toBe(
    `${appEnvironment.url}/u_ines?present=listing_mug&utm_source=a+b`,
  );
});

test('a signed-in user shares short links, except for listings that are not in a live show', async () => {
  hub.accounts.put({ uid: 'ann' });
  await cloud.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  for (const inShow of [next, begun, replay, page])
    expect(await links.createShareLink({ ...mug, inShow })).toBe(`${appEnvironment.url}/products/ines/mug`);
  expect(asked).toEqual([]);

  const social = { title: 'Mug', description: 'Blue', image: '' };
  expect(await links.createShareLink({ ...mug, inShow: live }, { shareWay: 'SMS', social })).toBe('short');
  expect(asked).toEqual([
    {
      type: 'SHARE',
      method: 'SMS',
      actions: {},
      linkParams: undefined,
      shareTarget: { type: 'LISTING_LIVE_STREAM', listingId: 'mug', liveStreamId: 'kiln' },
      social: { st: 'Mug', sd: 'Blue', si: '' },
    },
  ]);
  const preferOriginalLink = true;
  expect(await links.createShareLink({ type: 'profile', profileId: 'ines' }, { preferOriginalLink })).toBe(
    'long',
  );
  expect(await links.createShareLink({ type: 'review', reviewId: 'r1' }, { preferOriginalLink })).toBe(
    'short/r1',
  );
});

test('the request for a link says what the link points to', async () => {
  const targetOf = async (target: ShareTarget) => {
    await links.createShareDynamicLink(target);
    return asked.at(-1)?.shareTarget;
  };
  const gift = { type: 'giveaway', giveawayId: 'gift' } as const;
  expect(await targetOf({ ...gift, inShow: next })).toEqual({
    type: 'UPCOMING_SHOW_GIVEAWAY',
    giveawayItemId: 'gift',
    upcomingShowId: 'next',
  });
  expect(await targetOf({ ...gift, inShow: begun })).toEqual({
    type: 'LIVE_STREAM_GIVEAWAY',
    giveawayItemId: 'gift',
    liveStreamId: 'kiln',
  });
  expect(await targetOf({ ...mug, inShow: page })).toEqual({
    type: 'LISTING_EVERGREEN',
    listingId: 'mug',
    storeId: 'ines',
  });
  expect(await targetOf({ type: 'store', storeId: 'ines' })).toEqual({
    type: 'STORE',
    storeId: 'ines',
    profileId: 'ines',
  });
  expect(await targetOf({ type: 'kesclip', sellerId: '', clipId: 'glaze' })).toEqual({
    type: 'KES_CLIP',
    kesClipId: '_glaze',
    storeId: '',
  });
});
