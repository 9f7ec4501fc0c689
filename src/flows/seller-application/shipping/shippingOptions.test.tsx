import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import ShippingOptionsSettingsPage from './ShippingOptionsSettingsPage';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents, accounts } = hub;
const client = provideCloud(openClient(hub));
routeFetchToHub(hub);
const Stack = createStackNavigator();
const Nothing = () => null;
const Waiting = ({ children }: PropsWithChildren) => <Suspense>{children}</Suspense>;

test('the page shows the stored shipping fee until the seller edits it, and then keeps and saves the edit', async () => {
  accounts.put({ uid: 'ines', claims: { roles: ['seller'] } });
  documents.set('profiles/ines', { firstName: 'Ines' });
  documents.set('privateProfiles/ines', { shippingOptionsConfirmed: true });
  documents.set('stores/ines', { name: 'Kiln & Co', shippingFee: 5 });
  await client.auth.signInWithCustomToken(accounts.customToken('ines'));
  render(
    <ServiceFactoryProvider>
      <NavigationContainer initialState={{ index: 1, routes: [{ name: 'settings' }, { name: 'shipping' }] }}>
        <Stack.Navigator screenLayout={Waiting}>
          <Stack.Screen name="settings" component={Nothing} />
          <Stack.Screen name="shipping" component={ShippingOptionsSettingsPage} />
        </Stack.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>,
  );
  const fee = () => screen.getByPlaceholderText('Please enter shipping fee');
  const storeElsewhere = (shippingFee: number) =>
    act(async () => {
      documents.update('stores/ines', { shippingFee });
      await sleep(50);
    });
  await waitFor(() => expect(fee().props.value).toBe('$5'));
  await storeElsewhere(6);
  expect(fee().props.value).toBe('$6');
  fireEvent.changeText(fee(), '$7');
  await storeElsewhere(9);
  expect(fee().props.value).toBe('$7');
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(documents.get('stores/ines')).toMatchObject({ shippingFee: 7 }));
});
