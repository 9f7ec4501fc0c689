import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { RxAutoHangUpProviderForPage } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { serviceFactory } from '@/services/registry/serviceFactory';
import { sellerApplicationSubmitted$ } from './sellerApplicationSubmitted$';
import { useGetAppSellerApplicationStatus } from './useGetAppSellerApplicationStatus';

const OnPage = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <NavigationContainer>
      <RxAutoHangUpProviderForPage>
        <Suspense>{children}</Suspense>
      </RxAutoHangUpProviderForPage>
    </NavigationContainer>
  </ServiceFactoryProvider>
);

test('a late response from before the application was submitted does not overwrite the new status', async () => {
  const hub = createHub();
  hub.accounts.put({ uid: 'ann' });
  hub.documents.set('profiles/ann', {});
  provideCloud(await openSignedIn(hub, 'ann'));
  routeFetchToHub(hub);
  const { Submitted } = ApplicationStatus;
  const ask = jest
    .spyOn(serviceFactory.userService, 'userApiControllerGetLatestAppSellerApplication')
    .mockImplementationOnce(() => sleep(200).then(() => ({ data: null })))
    .mockResolvedValueOnce({ data: { status: Submitted } });
  const { result } = await renderHookAsync(useGetAppSellerApplicationStatus, { wrapper: OnPage });
  await waitFor(() => expect(ask).toHaveBeenCalled());
  act(() => sellerApplicationSubmitted$.next());
  await waitFor(() => expect(result.current).toBe(Submitted));
  await act(() => sleep(220));
  expect(result.current).toBe(Submitted);
});
