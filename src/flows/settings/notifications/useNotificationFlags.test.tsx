import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import { useNotificationFlags } from './useNotificationFlags';

const hub = createHub();
const window = provideCloud(openClient(hub));
const path = 'privateProfiles/ann';

test('notification flags are saved together, survive a refused save, and reset when the document changes', async () => {
  hub.accounts.put({ uid: 'ann' });
  hub.documents.set(path, { email: 'ann@example.com', notification2WayStreamStarted: false });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  const reported = jest.spyOn(AnalyticEvents.default, 'userSettingsNotificationUpdated');
  // Ann is not allowed to write Bo's document, so the first save is refused.
  const { result, rerenderAsync } = await renderHookAsync(useNotificationFlags, {
    initialProps: 'bo',
    wrapper: Suspense,
  });
  await waitFor(() => expect(result.current?.isLoaded).toBe(true));

  act(() => result.current.flip('notificationYouAreMentioned'));
  act(() => result.current.flip('notification2WayStreamStarted'));
  await act(() => expect(result.current.save()).rejects.toThrow('permissions'));
  expect(reported).not.toHaveBeenCalled();

  await rerenderAsync('ann');
  await act(() => result.current.save());
  expect(hub.documents.get(path)).toEqual({
    email: 'ann@example.com',
    notificationYouAreMentioned: false,
    notification2WayStreamStarted: true,
  });
  expect(reported).toHaveBeenCalledWith({ upcomingShow: false, twoWayStream: true, watchlistSetting: false });

  act(() => result.current.flip('notificationYouAreMentioned'));
  hub.documents.update(path, { email: 'anna@example.com' });
  await waitFor(() => expect(result.current.flags.notificationYouAreMentioned).toBe(false));
});
