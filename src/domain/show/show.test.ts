import type { Timestamp } from '@/domain/basics/Timestamp';
import { ShippingMode, ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from './CurrentShow';
import { currentShowEquals } from './currentShowEquals';
import { currentShowSelect } from './currentShowSelect';
import { defaultStoreReelCover } from './defaultStoreReel';
import type { LiveStream } from './LiveStream';
import type { Promotion } from './Promotion';
import type { ShowEvent } from './ShowEvent';
import type { Store } from './Store';
import { showInfo } from './showInfo';
import { sortCurrentShowsByIsLive, sortCurrentShowsByStartTime } from './sortCurrentShows';
import type { UpcomingShow } from './UpcomingShow';

const at = (hour: number) =>
  ({ toDate: () => new Date(Date.UTC(2026, 0, 1, hour)) }) as Partial<Timestamp> as Timestamp;

const ines = { id: 'ines', storeFrontName: 'Moss & Clay', avatar: 'ines.webp' };
const stream: LiveStream = {
  id: 'kiln',
  title: 'Kiln opening',
  background: 'kiln.webp',
  permission: ShowPermission.All,
  primary: { userId: 'ines', profile: { ...ines, id: 'copy' }, status: { finished: false, aborted: false } },
  createdAt: at(9),
};
const announcement = (id: string, hour: number, liveStreamId?: string): UpcomingShow => ({
  id,
  title: id,
  coverImage: `${id}.webp`,
  userId: 'ines',
  user: ines,
  available: true,
  permission: ShowPermission.All,
  startsAt: at(hour),
  liveStreamId,
});
const event: ShowEvent = {
  id: 'market',
  name: 'Market',
  urlCode: 'market',
  active: true,
  backgroundURL: 'wide.webp',
  verticalBackgroundURL: '',
  userGroupIds: [],
};
const promotion: Promotion = { id: 'welcome', title: 'Welcome', enabled: true };
const store: Store = { id: 'ines', name: 'Moss & Clay', profile: ines };
const missing = <Document>() => ({ id: 'gone' }) as Document;

it('recognises a missing document, whose properties can still be read', () => {
  const { LiveShow, Replay, UpcomingShow, Event, Promotion, Seller } = CurrentShow;
  for (const show of [
    LiveShow.create(missing()),
    Replay.create(missing()),
    UpcomingShow.create(missing()),
    Event.create(missing()),
    Promotion.create(missing()),
    Seller.create(ines, missing()),
  ]) {
    const info = showInfo(show);
    expect(info.exists).toBe(false);
    expect(() =>
      Object.getOwnPropertyNames(Object.getPrototypeOf(info)).map((question) => Reflect.get(info, question)),
    ).not.toThrow();
  }
  expect(showInfo(LiveShow.create(stream)).exists).toBe(true);
});

it('returns the host of each show, even if the copied profile has another id', () => {
  for (const show of [
    CurrentShow.LiveShow.create(stream),
    CurrentShow.UpcomingShow.create(announcement('a', 1)),
  ])
    expect(showInfo(show)).toMatchObject({
      seller: ines,
      store: { id: 'ines', avatar: 'ines.webp', name: 'Moss & Clay' },
    });
  expect(CurrentShow.getSeller(CurrentShow.Event.create(event))).toBeNull();
});

it.each([
  {
    stored: [ShippingMode.Shipping, ShippingMode.Pickup],
    live: [ShippingMode.Pickup, ShippingMode.Shipping],
  },
  { stored: [ShippingMode.Pickup], live: [ShippingMode.Pickup] },
  { stored: [], live: [ShippingMode.Shipping] },
  { stored: undefined, live: [ShippingMode.Shipping] },
  { stored: null, live: [ShippingMode.Shipping] },
])(
  'offers the shipping modes $live for a live show with $stored, and only shipping for its replay',
  ({ stored, live }) => {
    const liveStream = { ...stream, shippingMode: stored };
    expect(showInfo(CurrentShow.LiveShow.create(liveStream)).shippingMethods).toEqual(live);
    expect(showInfo(CurrentShow.Replay.create(liveStream)).shippingMethods).toEqual([ShippingMode.Shipping]);
  },
);

it.each([
  [{ defaultCoverImage: 'cover', evergreenVideo: { previewImageURL: 'reel' } }, ines, 'cover', 'reel'],
  [{ evergreenVideo: { previewImageURL: 'reel' } }, ines, 'reel', 'reel'],
  [{}, ines, 'ines.webp', defaultStoreReelCover],
  [{}, { id: 'ines' }, defaultStoreReelCover, defaultStoreReelCover],
])(
  'returns the right cover images for a store with %j',
  (pictures, seller, background, horizontalBackground) => {
    const show = CurrentShow.Seller.create(seller, { ...store, ...pictures });
    expect(showInfo(show)).toMatchObject({ background, horizontalBackground });
  },
);

it('returns the live show from which a seller’s page was opened', () => {
  const from = (sourceShow: CurrentShow) =>
    showInfo(CurrentShow.Seller.create(ines, store, { sourceShow })).sourceLiveStream;
  expect(from(CurrentShow.LiveShow.create(stream))).toBe(stream);
  expect(from(CurrentShow.Replay.create(stream))).toBeUndefined();
});

it('uses the wide image of an event that has no tall one', () => {
  expect(showInfo(CurrentShow.Event.create(event)).background).toBe('wide.webp');
});

it('sorts shows by start time, with live shows first', () => {
  const shows = [
    CurrentShow.Promotion.create(promotion),
    CurrentShow.UpcomingShow.create(announcement('ten', 10)),
    CurrentShow.LiveShow.create(stream),
    CurrentShow.UpcomingShow.create(announcement('eight', 8, 'on-air')),
  ];
  const sorted = sortCurrentShowsByIsLive(sortCurrentShowsByStartTime(shows));
  expect(sorted.map((show) => showInfo(show).identifier)).toEqual(['eight', 'kiln', 'ten', 'welcome']);
});

it('treats a replay as equal to its live show, and calls only the handler for the show’s kind', () => {
  const [live, replay] = [CurrentShow.LiveShow.create(stream), CurrentShow.Replay.create(stream)];
  expect(currentShowEquals(live, replay)).toBe(true);
  expect(currentShowSelect(live, { liveShow: ({ liveStream }) => liveStream.title })).toBe('Kiln opening');
  expect(currentShowSelect(replay, { liveShow: () => 'called' })).toBeUndefined();
});
