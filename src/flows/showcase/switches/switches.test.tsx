import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { ShowComment } from '@/domain/show/ShowComment';
import { provideCloud } from '@/services/cloud';
import AppStorage from '@/services/storage/AppStorage';
import { useTurnOffComments, useTurnOffPurchaseAnime } from './showSwitches';
import { useWiredTolvPurchaseAnimationView } from './useWiredTolvPurchaseAnimationView';

const hub = createHub();
const window = provideCloud(openClient(hub));

test('comments are turned off for one show at a time, and quick successive changes are all saved', async () => {
  const { result } = renderHook(() => [useTurnOffComments('kiln'), useTurnOffComments('drop')] as const);
  const isOff = () => result.current.map(([isOn]) => isOn);
  expect(isOff()).toEqual([false, false]);
  await act(() => result.current[0][1](true));
  await waitFor(() => expect(isOff()).toEqual([true, false]));
  const [[, setKiln], [, setDrop]] = result.current;
  await act(() => Promise.all([setDrop(true), setKiln(false), setKiln(true)]));
  expect(await AppStorage.getJSONData('TurnOffComments')).toEqual({ kiln: true, drop: true });
});

test('the newest purchase is animated, or only the viewer’s own if they choose so', async () => {
  const primary = { userId: 'host', profile: { id: 'host', storeFrontName: 'Moss & Clay' } };
  const show = CurrentShow.LiveShow.create({ id: 'kiln', primary } as Partial<LiveStream> as LiveStream);
  const { result } = renderHook(
    () => ({
      celebrate: useWiredTolvPurchaseAnimationView(),
      room: useShowCaseContext(),
      setOwnOnly: useTurnOffPurchaseAnime('kiln')[1],
    }),
    {
      wrapper: ({ children }: { children: ReactElement<object> }) =>
        nest(<CurrentShowProvider show={show} />, <ShowCaseNavigatorProvider />, children),
    },
  );
  const { room, setOwnOnly } = result.current;
  const celebrated: string[] = [];
  room.tolvPurchaseAnimationRef.current = { animate: ({ buyerName }) => celebrated.push(buyerName) };
  const moment = (type: ShowComment['type'], userId: string) => {
    const comment = { type, userId, profile: { firstName: userId } };
    return { id: userId, data: () => comment as Partial<ShowComment> as ShowComment };
  };
  const batch = [moment('comment', 'cy'), moment('purchase', 'bo'), moment('purchase', 'ann')];
  result.current.celebrate(batch);
  await act(() => setOwnOnly(true));
  result.current.celebrate(batch);
  await act(() => window.auth.signInWithCustomToken(hub.accounts.customToken('ann')));
  result.current.celebrate(batch);
  expect(celebrated).toEqual(['bo', 'ann']);
});
