import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { createOutsidePages } from '@backend/signIn/outsidePages';
import { demoWallets } from '@backend/wallets/demoWallets';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { RootStackParamList } from '@/components/navigation/routes';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { joinedShows$ } from '@/services/shows/joinedShows$';
import PatreonFlowPageContent from './membership/PatreonFlowPageContent';
import WalletFlowPageContent from './wallet/WalletFlowPageContent';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'made-up-id' }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/services/environment', () => ({
  ...jest.requireActual('@/services/environment'),
  localBackendUrl: 'http://127.0.0.1:4800',
}));
const mockVisit = jest.fn();
jest.mock('@/services/signIn/openSignInWindow', () => ({
  openSignInWindow: (address: string) => mockVisit(address),
}));
const mockOpened = jest.fn();
jest.mock('@/components/platform/openWebPage', () => ({
  openWebPage: async (address: string) => mockOpened(address),
}));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents, accounts } = hub;
const { auth } = provideCloud(openClient(hub));
routeFetchToHub(hub);
const outsidePages = createOutsidePages(hub);
const [collector, empty, tester] = demoWallets();
const joined = jest.fn();
joinedShows$.subscribe(joined);

/** Presses this button on the next sign-in page that opens, or "Cancel" if none is given. */
const willPress = (chosen?: string) =>
  mockVisit.mockImplementationOnce(async (address: string) => {
    const body = new URLSearchParams(chosen ? { chosen } : {});
    const path = new URL(address).pathname.replace('/sign-in/', '');
    const answer = await outsidePages(new Request(address, { method: 'POST', body }), path);
    return answer.headers.get('location') ?? undefined;
  });

const Root = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
const page = () => container.getCurrentRoute()?.name;
const params = { liveStreamId: 'kiln' };

const openGate = async (gate: '_wallet' | '_patreon') => {
  documents.set('liveStreams/kiln', {
    primary: { userId: 'host' },
    isNftGated: gate === '_wallet',
    isPatreonGated: gate === '_patreon',
  });
  render(
    <ServiceFactoryProvider>
      <NavigationContainer ref={container}>
        <Root.Navigator screenOptions={{ animation: 'none' }}>
          <Root.Screen name="home">{() => null}</Root.Screen>
          <Root.Screen name="showcase">{() => null}</Root.Screen>
          <Root.Screen name="_wallet" component={WalletFlowPageContent} />
          <Root.Screen name="_patreon" component={PatreonFlowPageContent} />
        </Root.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>,
  );
  await act(async () => container.navigate('showcase', { urlCode: 'kiln' }));
  await act(async () =>
    gate === '_wallet'
      ? container.navigate(gate, { screen: 'chooseWallet', params })
      : container.navigate(gate, { screen: 'loginPatreon', params }),
  );
};
const press = async (testID: string, place = 0) => {
  const button = (await screen.findAllByTestId(testID))[place];
  await act(async () => button && fireEvent.press(button));
};
const sees = (text: string) => screen.findByText(text);

beforeEach(async () => {
  jest.clearAllMocks();
  mockVisit.mockReset();
  await AsyncStorage.clear();
  documents.set('readonlyProfiles/host', { nftContracts: ['robots'], patreonIdentifier: 'kiln-club' });
  await auth.signInWithCustomToken(accounts.customToken('ann'));
});

test('a wallet’s owner enters the show after selecting one of the first five tokens', async () => {
  const tokens = Array.from({ length: 7 }, (_, i) => ({
    contract: 'robots',
    tokenId: String(i),
    imageUri: 'robot.png',
  }));
  documents.set(`nftFakers/${collector?.address}`, { tokens });
  await openGate('_wallet');

  willPress();
  await press('choose_wallet_button');
  expect(alert.mock.calls.map(([text]) => text)).toEqual(['User close QRCode Modal']);

  willPress(collector?.address);
  await press('choose_wallet_button');
  willPress();
  await press('connect_wallet_button');
  expect(page()).toBe('connect');
  expect(alert).toHaveBeenCalledTimes(1);

  willPress('sign');
  await press('connect_wallet_button');
  await sees('Select your avatar for this show');
  expect(screen.getAllByTestId('choose_nft_button')).toHaveLength(5);
  expect(screen.getByTestId('choose_nft_next_button')).toBeDisabled();
  await press('choose_nft_button', 2);
  await press('choose_nft_next_button');
  await waitFor(() => expect(page()).toBe('showcase'));
  expect(container.getCurrentRoute()?.params).toEqual({ urlCode: 'kiln' });
  expect(joined.mock.calls).toEqual([['kiln']]);
});

test.each([
  ['on another network', tester, 'Only Ethereum Mainnet is supported'],
  ['without a token of the host', empty, 'No NFTs found'],
])('a wallet %s shows an error, and the user can choose a wallet again', async (_, wallet, message) => {
  await openGate('_wallet');
  willPress(wallet?.address);
  await press('choose_wallet_button');
  willPress('sign');
  await press('connect_wallet_button');
  await sees(message);
  mockVisit.mockReset();
  await press('go_back_button');
  // The error has ended the wallet's session, so the wallet must connect again.
  willPress(collector?.address);
  await press('choose_wallet_button');
  expect(mockVisit).toHaveBeenCalledTimes(1);
});

test('a patron enters the show, and another user can open the page to become one', async () => {
  documents.set('patrons/kiln-club-ivy.marsh', { personId: 'ivy.marsh', creator: 'kiln-club' });
  await openGate('_patreon');
  willPress();
  await press('log_patreon_button');
  expect(page()).toBe('loginPatreon');

  willPress('cole.bennett');
  await press('log_patreon_button');
  await press('join_now_button');
  expect(mockOpened.mock.calls).toEqual([[expect.stringMatching(/\/join\/kiln-club$/)]]);
  await waitFor(() => expect(page()).toBe('loginPatreon'));

  willPress('ivy.marsh');
  await press('log_patreon_button');
  await waitFor(() => expect(page()).toBe('showcase'));
  expect(joined.mock.calls).toEqual([['kiln']]);
});

test.each(['_wallet', '_patreon'] as const)(
  'the device’s back button leaves both %s and the show, but a link to another show opens that show',
  async (gate) => {
    await openGate(gate);
    await act(async () => container.goBack());
    await waitFor(() => expect(page()).toBe('home'));

    await openGate(gate);
    await act(async () => container.navigate('showcase', { urlCode: 'other' }, { pop: true }));
    await waitFor(() => expect(page()).toBe('showcase'));
  },
);

test('the gate shows an error if the host has no Patreon page, or if the response belongs to another sign-in', async () => {
  documents.set('readonlyProfiles/host', {});
  await openGate('_patreon');
  willPress('ivy.marsh');
  await press('log_patreon_button');
  await sees('No patreon identifier found');
  await press('go_back_button');

  mockVisit.mockResolvedValueOnce('kestrix://signed-in?code=stolen&state=other');
  await press('log_patreon_button');
  await sees('This was the answer to another sign-in. Please try again.');
  expect(joined).not.toHaveBeenCalled();
});
