import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { provideCloud } from '@/services/cloud';
import { CurrentShowProvider } from './CurrentShowProvider';
import { useIsHost } from './useIsHost';

const show = CurrentShow.LiveShow.create({ id: 'kiln', primary: { userId: 'ines' } } as LiveStream);
const Room = ({ children }: { children: ReactNode }) => (
  <CurrentShowProvider show={show}>{children}</CurrentShowProvider>
);

it('useIsHost updates when the host signs in or out while the show is open', async () => {
  const hub = createHub();
  const { auth } = provideCloud(openClient(hub));
  const { result } = renderHook(useIsHost, { wrapper: Room });
  expect(result.current).toBe(false);
  await act(async () => void (await auth.signInWithCustomToken(hub.accounts.customToken('ines'))));
  expect(result.current).toBe(true);
  await act(() => auth.signOut());
  expect(result.current).toBe(false);
});
