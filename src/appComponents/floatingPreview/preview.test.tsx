import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { BehaviorSubject } from 'rxjs';
import { kDefaultUserPublicFeatures } from '@/appComponents/publicFeatures/kDefaultUserPublicFeatures';
import { PublicFeaturesContext } from '@/appComponents/publicFeatures/PublicFeaturesContext';
import { AudioController } from '@/components/playback/AudioController';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow, type CurrentShowOf } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { provideCloud, timeStampFromDate } from '@/services/cloud';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { openRooms$ } from '@/services/video/onAir$';
import { availableShowFromLiveShow, availableShowFromUpcomingShow } from './AvailableShow';
import { PreviewWindow } from './PreviewWindow';
import { type PreviewKind, useAvailableShowForPreview$ } from './useAvailableShowForPreview$';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

let mockOnReady: (() => void) | undefined;
jest.mock('./PreviewPlayer', () => ({
  __esModule: true,
  default: ({ onReady }: { onReady: () => void }) => {
    mockOnReady = onReady;
    return null;
  },
}));

const hub = createHub();
const { documents } = hub;
provideCloud(openClient(hub));

const seller = { id: 'ines', firstName: 'Ines' };
const asked: string[] = [];
const answers: Record<string, object> = {
  replay: { data: { rows: [{ id: 'old', primary: { userId: 'ines', profile: seller } }], totalCount: 1 } },
  listMediabyID: { items: [] },
};
globalThis.fetch = async (input) => {
  const name = String(input).includes('listMediabyID') ? 'listMediabyID' : 'replay';
  asked.push(name);
  return Response.json(answers[name]);
};

const withReel = CurrentShow.Seller.create(seller, {
  id: 'ines',
  name: 'Kiln',
  profile: seller,
  evergreenVideo: { videoURL: 'http://reel' },
});
const withoutReel = CurrentShow.Seller.create(seller, { id: 'ines', name: 'Kiln', profile: seller });

const follow = (currentSeller: CurrentShowOf<'seller'>, types?: PreviewKind[]) => {
  const features$ = new BehaviorSubject(kDefaultUserPublicFeatures);
  const value = { features$ };
  const wrapper = ({ children }: PropsWithChildren) => (
    <ServiceFactoryProvider>
      <PublicFeaturesContext value={value}>{children}</PublicFeaturesContext>
    </ServiceFactoryProvider>
  );
  const { result } = renderHook(
    () => {
      const show$ = useAvailableShowForPreview$('ines', currentSeller, { types });
      return useLocalObservable(() => show$, [show$], 'waiting');
    },
    { wrapper },
  );
  const shows = (type: string | undefined) =>
    waitFor(() =>
      expect(typeof result.current === 'string' ? result.current : result.current?.type).toBe(type),
    );
  const allow = (changes: Partial<typeof kDefaultUserPublicFeatures>) =>
    act(async () => features$.next({ ...kDefaultUserPublicFeatures, ...changes }));
  return { shows, allow };
};
beforeEach(() => {
  asked.length = 0;
});

test("the preview shows the seller's reel, or if that is disabled, a live show, an upcoming show or a replay", async () => {
  const inAnHour = timeStampFromDate(new Date(Date.now() + 3_600_000));
  const status = { initialized: true, finished: false, aborted: false };
  const live = { permission: ShowPermission.All, createdAt: inAnHour, primary: { userId: 'ines', status } };
  const { shows, allow } = follow(withReel);
  await shows('seller');
  await allow({ storeReelPopupOnProfile: false });
  await shows('replay');
  await act(async () =>
    documents.set('upcomingShows/next', { userId: 'ines', available: true, startsAt: inAnHour }),
  );
  await shows('upcomingShow');
  await act(async () => documents.set('liveStreams/now', live));
  await shows('liveShow');
  // The phone app can't play two shows at the same time.
  await act(async () => openRooms$.next([{ liveStreamId: 'another', order: 1 }]));
  await shows('upcomingShow');
  await act(async () => openRooms$.next([]));
  await shows('liveShow');
  await allow({ storeReelPopupOnProfile: false, preferReplaysHiddenInApp: true });
  await act(async () => {
    documents.delete('upcomingShows/next');
    documents.delete('liveStreams/now');
  });
  await shows(undefined);
});

test('a page that previews only reels sends no requests for other shows', async () => {
  const { shows } = follow(withoutReel, ['storeReel']);
  await shows(undefined);
  expect(asked).toEqual([]);
});

test('the window is invisible again when its live show is over and an announcement without a video follows', async () => {
  const window = { containerWidth: 390, onClose: () => {} };
  const live = availableShowFromLiveShow({ id: 'now' } as LiveStream);
  const { rerender } = render(<PreviewWindow {...window} show={live} />, { wrapper: AudioController });
  await waitFor(() => expect(mockOnReady).toBeDefined());
  act(() => mockOnReady?.());
  const box = () => screen.getByLabelText('Open preview', { includeHiddenElements: true });
  expect(box()).toHaveStyle({ opacity: 1 });
  const next = availableShowFromUpcomingShow({ id: 'next' } as UpcomingShow);
  rerender(<PreviewWindow {...window} show={next} />);
  expect(box()).toHaveStyle({ opacity: 0 });
});
