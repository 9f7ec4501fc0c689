import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { answerFetch } from '@backend/rest/answerFetch';
import { loseAnswer } from '@backend/rest/loseAnswer';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { provideCloud } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { useStartAuction } from './useStartAuction';

const mockFinish = jest.fn();
jest.mock('@/flows/purchase/useFinishPurchaseFlow', () => ({ useFinishPurchaseFlow: () => mockFinish }));
jest.mock('@/services/errors/showAlert');
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

test('a host whose started auction got no answer has it with the next press, and once it is over a new one', async () => {
  const hub = createHub();
  const { documents } = hub;
  const liveStream = { id: 'kiln', primary: { userId: 'ines' } };
  documents.set('liveStreams/kiln', liveStream);
  documents.set('stores/ines/listings/mug', { name: 'Mug', price: 20 });
  provideCloud(await openSignedIn(hub, 'ines'));
  answerFetch(hub);
  const show = CurrentShow.LiveShow.create(liveStream as LiveStream);
  const { result } = renderHook(
    () =>
      useStartAuction({
        listing: { id: 'mug', price: 20 },
        startingPrice: 20,
        check: () => true,
        hasTimer: false,
        durationSeconds: 0,
        countdownSeconds: undefined,
      }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <ServiceFactoryProvider>
          <CurrentShowProvider show={show}>{children}</CurrentShowProvider>
        </ServiceFactoryProvider>
      ),
    },
  );
  const press = () => act(() => result.current.onPromise());

  loseAnswer('/v1/');
  await press();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(mockFinish).not.toHaveBeenCalled();
  await press();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(mockFinish).toHaveBeenCalledTimes(1);
  const auctions = () => documents.list('liveStreams/kiln/auctions');
  expect(auctions()).toHaveLength(1);

  const end = () => {
    for (const { id } of auctions())
      documents.update(`liveStreams/kiln/auctions/${id}`, { status: 'CLOSED' });
  };
  end();
  loseAnswer('/v1/');
  await press();
  // It runs all the same, and ends.
  end();
  await press();
  expect(auctions()).toHaveLength(3);
});
