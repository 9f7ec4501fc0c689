import { mayWriteDocument } from '@backend/accessRules';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { seedMarket } from '@backend/seed';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Button } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { isSellerApplicationFlowActive$ } from '@/appComponents/sellerApplication/isSellerApplicationFlowActive$';
import {
  useCallbackWithPresentSellerOnboardingWhenNeeded,
  usePresentSellerOnboardingWhenNeeded,
} from '@/appComponents/sellerOnboarding/presentSellerOnboarding';
import { SellerOnboardingContextProvider } from '@/appComponents/sellerOnboarding/SellerOnboardingContext';
import { SellerOnboardingInitializer } from '@/appComponents/sellerOnboarding/SellerOnboardingInitializer';
import { nest } from '@/components/layout/nest';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { CheckListConfig } from '@/domain/publicConfig/PublicConfig';
import { provideCloud } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import SellerOnboardingFlowContent from './SellerOnboardingFlowContent';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/services/errors/showAlert');
jest.mock('@backend/accessRules', () => {
  const rules = jest.requireActual('@backend/accessRules');
  return { ...rules, mayWriteDocument: jest.fn(rules.mayWriteDocument) };
});
jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
jest.setTimeout(120_000);

const MIA = 'cuddlepost';
const PRIVATE = `privateProfiles/${MIA}`;
const hub = createHub();
const { documents } = hub;
seedMarket(hub, { mediaUrl: 'http://localhost/media', now: Date.now() });
const client = provideCloud(openClient(hub));
routeFetchToHub(hub);

const goLive = jest.fn();
const onContinue = jest.fn();
const Home = () => {
  usePresentSellerOnboardingWhenNeeded();
  return (
    <Button
      title="Go live"
      onPress={useCallbackWithPresentSellerOnboardingWhenNeeded(goLive, { onContinue })}
    />
  );
};
const Stack = createStackNavigator();
const Flow = wrapNavigatorScreen(SellerOnboardingFlowContent);
const navigation = createNavigationContainerRef();
const pages = () =>
  navigation
    .getRootState()
    ?.routes.map(({ name }) => name)
    .join(' ');

const after = async (work: () => unknown) => {
  await act(async () => void work());
  for (let step = 0; step < 20; step++) await act(() => jest.advanceTimersByTimeAsync(100));
};
const press = (name: string) => after(() => fireEvent.press(screen.getByRole('button', { name })));
const configure = (checkList: CheckListConfig) =>
  documents.update('config/public_config', {
    seller_onboarding: { check_list_config: { default: { rovanta: { required: false }, ...checkList } } },
  });

/** Opens the app as Mia, who has completed every step except the confirmation of her store's info. */
const open = async (checkList: CheckListConfig = {}) => {
  jest.clearAllMocks();
  configure(checkList);
  documents.update(PRIVATE, { storeInfoConfirmed: false, sellerOnboardingCompleted: false });
  await after(() => client.auth.signInWithCustomToken(hub.accounts.customToken(MIA)));
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  render(
    nest(
      <ServiceFactoryProvider />,
      <ResponsiveContextProvider />,
      <SafeAreaProvider initialMetrics={{ frame, insets: { top: 0, bottom: 0, left: 0, right: 0 } }} />,
      <SellerOnboardingContextProvider />,
      <Suspense />,
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="home" component={Home} />
          <Stack.Screen name="_sellerOnboarding" component={Flow} />
        </Stack.Navigator>
        <SellerOnboardingInitializer />
      </NavigationContainer>,
    ),
  );
  await after(() => {});
};
const confirmStoreInfo = () => after(() => documents.update(PRIVATE, { storeInfoConfirmed: true }));

test('the checklist opens when the seller application closes, and blocks "Go live" until it is completed', async () => {
  isSellerApplicationFlowActive$.next(true);
  await open();
  expect(pages()).toBe('home');
  await after(() => isSellerApplicationFlowActive$.next(false));
  expect(screen.getByText('3 out of 4')).toBeTruthy();
  expect(Object.keys(documents.get(PRIVATE)?.sellerOnboardingState ?? {})).toEqual([
    'StoreReel',
    'BusinessLocation',
    'ShippingOptions',
  ]);
  await press('Do it later');
  expect(pages()).toBe('home');

  await press('Go live');
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
  await after(navigation.goBack);
  expect([pages(), goLive.mock.calls]).toEqual(['home', []]);

  await press('Go live');
  await confirmStoreInfo();
  expect(screen.getByText('You are all set!')).toBeTruthy();
  await press('Done');
  expect([pages(), goLive.mock.calls, onContinue.mock.calls]).toEqual(['home', [[]], [[true]]]);
  expect(documents.get(PRIVATE)).toMatchObject({
    sellerOnboardingCompleted: true,
    shippingOptionsConfirmed: true,
  });

  await press('Go live');
  expect([pages(), goLive.mock.calls.length]).toEqual(['home', 2]);
});

test('store info without a picture shows an error and can’t be confirmed', async () => {
  const { avatar } = documents.get(`profiles/${MIA}`) ?? {};
  documents.update(`profiles/${MIA}`, { avatar: null });
  await open();
  await after(() => fireEvent.press(screen.getByText('Store Info')));
  expect(screen.getByText('This avatar field is required')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await after(() => documents.update(`profiles/${MIA}`, { avatar }));
});

test('saving the store info keeps what another window has changed meanwhile', async () => {
  await open();
  await after(() => fireEvent.press(screen.getByText('Store Info')));
  await after(() => documents.update(`stores/${MIA}`, { bio: 'Soft friends, sent by post.' }));
  fireEvent.changeText(screen.getByPlaceholderText('Store Name'), 'Hug Post');
  await press('Confirm');
  expect(documents.get(`stores/${MIA}`)).toMatchObject({
    name: 'Hug Post',
    bio: 'Soft friends, sent by post.',
  });
});

test('store info that is changed back after a lost response is saved', async () => {
  await open();
  await after(() => fireEvent.press(screen.getByText('Store Info')));
  const { bio } = documents.get(`stores/${MIA}`) ?? {};
  const write = (text: unknown) => fireEvent.changeText(screen.getByPlaceholderText('About'), String(text));
  write('Wrong words');
  loseResponse(`/stores/${MIA}`);
  await press('Confirm');
  write(bio);
  await press('Confirm');
  expect(documents.get(`stores/${MIA}`)).toMatchObject({ bio });
});

test('a mandatory checklist updates with the configuration, and closes only on completion, even under an open step', async () => {
  const forced = { force_completion_before_proceeding_in_app: true };
  await open(forced);
  expect(screen.queryByText('Do it later')).toBeNull();
  await after(navigation.goBack);
  await after(() => configure({ ...forced, store_reel: { required: false } }));
  expect(screen.getByText('2 out of 3')).toBeTruthy();

  await after(() => fireEvent.press(screen.getByText('Shipping Options')));
  expect(pages()).toBe('home _sellerOnboarding');
  await after(() => documents.update(PRIVATE, { sellerOnboardingCompleted: true }));
  expect(pages()).toBe('home');
});

test('if the server refuses the completion, an alert appears and "Done" can be pressed again', async () => {
  await open();
  await confirmStoreInfo();
  jest.mocked(mayWriteDocument).mockReturnValueOnce(false);
  await press('Done');
  expect([pages(), jest.mocked(showAlert).mock.calls.length]).toEqual(['home _sellerOnboarding', 1]);
  await press('Done');
  expect(pages()).toBe('home');
});
