import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, type PropsWithChildren, Suspense } from 'react';
import { TaxSettingsPage } from '@/flows/catalog/taxCodes/TaxSettingsPage';
import { StoreSetUpScreens } from '@/flows/seller-application/StoreSetUpScreens';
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
const open = (Page: ComponentType) =>
  render(
    <ServiceFactoryProvider>
      <NavigationContainer initialState={{ index: 1, routes: [{ name: 'settings' }, { name: 'shipping' }] }}>
        <Stack.Navigator screenLayout={Waiting}>
          <Stack.Screen name="settings" component={Nothing} />
          <Stack.Screen name="shipping" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>,
  );
const signIn = (uid: string) =>
  act(async () => void (await client.auth.signInWithCustomToken(accounts.customToken(uid))));

test('the page shows the stored shipping fee until the seller edits it, and then keeps and saves the edit', async () => {
  accounts.put({ uid: 'ines', claims: { roles: ['seller'] } });
  documents.set('profiles/ines', { firstName: 'Ines' });
  documents.set('privateProfiles/ines', { shippingOptionsConfirmed: true });
  documents.set('stores/ines', { name: 'Kiln & Co', shippingFee: 5 });
  await signIn('ines');
  open(ShippingOptionsSettingsPage);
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

test('if another seller signs in while "Business Location" is open, it shows and saves their own address', async () => {
  const person = {
    firstName: 'Mia',
    lastName: 'Varga',
    email: 'kiln@example.com',
    primaryPhone: '+12025550111',
  };
  const town = { line2: '', city: 'Asheville', state: 'NC', postalCode: '28801', country: 'US' };
  const addressOf = (line1: string) => ({ ...person, line1, ...town });
  for (const [uid, line1] of Object.entries({ ines: '89 Harbor Road', mia: '5 Quarry Lane' })) {
    accounts.put({ uid, claims: { roles: ['seller'] } });
    documents.set(`profiles/${uid}`, { firstName: uid });
    documents.set(`privateProfiles/${uid}`, { sellerShippingAddress: addressOf(line1) });
  }
  await signIn('ines');
  open(StoreSetUpScreens._seller_businessLocation);
  await screen.findByDisplayValue('89 Harbor Road');
  await signIn('mia');
  await screen.findByDisplayValue('5 Quarry Lane');
  expect(screen.queryByDisplayValue('89 Harbor Road')).toBeNull();
  fireEvent.press(screen.getByText('Confirm'));
  await waitFor(() => expect(documents.get('privateProfiles/mia')?.businessLocationConfirmed).toBe(true));
  expect(documents.get('privateProfiles/mia')?.sellerShippingAddress).toMatchObject(
    addressOf('5 Quarry Lane'),
  );
});

test('if a seller without a tax code signs in while "Tax Code Settings" is open, the previous seller’s code is gone', async () => {
  for (const [uid, defaultProductTaxCode] of Object.entries({ ines: 'PC030500', mia: '' })) {
    accounts.put({ uid, claims: { roles: ['seller'] } });
    documents.set(`privateProfiles/${uid}`, { defaultProductTaxCode });
  }
  await signIn('ines');
  open(TaxSettingsPage);
  await screen.findByDisplayValue('PC030500');
  await signIn('mia');
  await waitFor(() => expect(screen.getByPlaceholderText(/^Enter Tax Code/).props.value).toBe(''));
});
