import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Linking } from 'react-native';
import { sellerApplicationSubmitted$ } from '@/appComponents/sellerApplication/sellerApplicationSubmitted$';
import { AppLayoutProvider } from '@/components/layout/AppLayoutContext';
import type { RootStackParamList } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { config } from '@/services/environment';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { DiscoveryHeader } from './DiscoveryHeader';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents, accounts } = hub;
const client = provideCloud(openClient(hub));
routeFetchToHub(hub);
const settle = () => act(() => sleep(30));

const Root = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
const Home = wrapNavigatorScreen(() => <DiscoveryHeader withSellerDashboardLink />);
const Nothing = () => null;
const openHeader = async (width = 1440) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
  render(
    <ServiceFactoryProvider>
      <AppLayoutProvider>
        <NavigationContainer ref={container}>
          <Root.Navigator screenOptions={{ animation: 'none' }}>
            <Root.Screen name="home" component={Home} />
            <Root.Screen name="becomeASeller" component={Nothing} />
            <Root.Screen name="search" component={Nothing} />
            <Root.Screen name="me" component={Nothing} />
          </Root.Navigator>
        </NavigationContainer>
      </AppLayoutProvider>
    </ServiceFactoryProvider>,
  );
  await settle();
};
const signIn = async (uid: string, userType: string) => {
  accounts.put({ uid });
  documents.set(`profiles/${uid}`, { firstName: uid, userType });
  await act(() => client.auth.signInWithCustomToken(accounts.customToken(uid)));
  await settle();
};
const offered = () =>
  ['Become a Seller', 'Open Your Seller Dashboard', 'Login'].filter((text) => screen.queryByText(text));

afterEach(() => act(() => client.auth.signOut()));

test('"Become a Seller" is shown until the user has applied, and again after the application is rejected', async () => {
  await openHeader();
  expect(offered()).toEqual(['Become a Seller', 'Login']);
  await signIn('ann', 'normal');
  expect(offered()).toEqual(['Become a Seller']);
  const answer = async (status: string) => {
    documents.set('appSellerApplications/a1', { userId: 'ann', status, createdAt: 1 });
    act(() => sellerApplicationSubmitted$.next());
    await settle();
  };
  await answer('submitted');
  expect(offered()).toEqual([]);
  act(() => container.navigate('search'));
  documents.update('appSellerApplications/a1', { status: 'rejected' });
  act(() => container.goBack());
  await settle();
  expect(offered()).toEqual(['Become a Seller']);
  fireEvent.press(screen.getByText('Become a Seller'));
  expect(container.getCurrentRoute()?.name).toBe('becomeASeller');
});

test('in a wide window, a seller can open the dashboard and is signed in there', async () => {
  config.sellerDashboardUrl = 'https://sellers.example/app?lang=en';
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openHeader();
  await signIn('bo', 'seller');
  expect(offered()).toEqual(['Open Your Seller Dashboard']);
  fireEvent.press(screen.getByText('Open Your Seller Dashboard'));
  await settle();
  expect(openURL).toHaveBeenCalledWith(
    expect.stringMatching(/^https:..sellers.example\/otclogin\?lang=en&c=[\w-]+&s=[\w-]+$/),
  );
  screen.unmount();
  await openHeader(390);
  expect(offered()).toEqual([]);
});
