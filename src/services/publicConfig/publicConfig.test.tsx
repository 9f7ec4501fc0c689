import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { firstValueFrom } from 'rxjs';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { featureFlags } from './featureFlags';

jest.unmock('@/services/observables/shareReplayWithDelay');
// The listener stays open for minutes after its last use. With real timers the test would wait for that.
jest.useFakeTimers({ advanceTimers: true });

const hub = createHub();
const client = provideCloud(openClient(hub));

test('feature flags have defaults without a config document, and update when it changes', async () => {
  const { facebookLogin$, enableReferralGifting$, allowRemoveCategories$, videoConfig } = featureFlags;
  const all = [facebookLogin$, enableReferralGifting$, allowRemoveCategories$];
  expect(await Promise.all(all.map((flag$) => firstValueFrom(flag$)))).toEqual([true, false, false]);
  expect(await firstValueFrom(videoConfig)).toEqual({ video_cover: {} });

  const seen: boolean[] = [];
  const screen = facebookLogin$.subscribe((isOn) => seen.push(isOn));
  hub.documents.set('config/public_config', { auth: { facebook_login_enabled: false } });
  hub.documents.update('config/public_config', { enable_referral_gifting: true });
  await sleep(0);
  expect(seen).toEqual([true, false]);
  screen.unsubscribe();

  client.transport.cut();
  expect(await firstValueFrom(enableReferralGifting$)).toBe(true); // a new subscriber gets the last value
});
