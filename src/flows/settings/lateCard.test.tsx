import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import PaymentsSettingsPageContent from '@/appComponents/payment/PaymentsSettingsPageContent';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { CommonSettings } from './CommonSettings';
import type { SettingsParamList } from './SettingsParamList';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const Settings = createStackNavigator<SettingsParamList>();

test('a saved card closes its own form, but not one that was opened after that form was left', async () => {
  const hub = createHub();
  hub.accounts.put({ uid: 'ann' });
  hub.documents.set('payments/ann/creditCards/visa', {
    last4digits: '4242',
    stripePaymentMethodId: 'pm_ann',
  });
  routeFetchToHub(hub);
  provideCloud(await openSignedIn(hub, 'ann'));
  const saves: (() => unknown)[] = [];
  render(
    <ServiceFactoryProvider>
      <Suspense>
        <NavigationContainer>
          <Settings.Navigator screenOptions={{ animation: 'none' }}>
            <Settings.Screen name="_main">{() => <CommonSettings isSeller />}</Settings.Screen>
            <Settings.Screen name="_payments">
              {({ route }) => <PaymentsSettingsPageContent {...route.params} />}
            </Settings.Screen>
            <Settings.Screen name="_newPayment">
              {({ navigation, route }) => {
                saves.push(() => route.params?.onCreated?.({ type: 'applePay' }));
                return <Text onPress={() => navigation.goBack()}>Form</Text>;
              }}
            </Settings.Screen>
          </Settings.Navigator>
        </NavigationContainer>
      </Suspense>
    </ServiceFactoryProvider>,
  );
  const openForm = async () => {
    fireEvent.press(await screen.findByText('Add new card'));
    return screen.findByText('Form');
  };
  fireEvent.press(await screen.findByText('Payment Methods'));
  await openForm();
  await act(async () => saves.at(-1)?.());
  expect(screen.queryByText('Form')).toBeNull();

  fireEvent.press(await openForm());
  const saveLate = saves.at(-1);
  await act(async () => saveLate?.());
  await openForm();
  await act(async () => saveLate?.());
  screen.getByText('Form');
});
