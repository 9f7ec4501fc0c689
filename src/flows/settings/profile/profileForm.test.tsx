import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { Alert } from 'react-native';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import ProfileSettingsPageContent from './ProfileSettingsPageContent';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const Settings = createStackNavigator();

const hub = createHub();
routeFetchToHub(hub);
const askApi = globalThis.fetch;

const open = async () => {
  provideCloud(await openSignedIn(hub, 'ann'));
  render(
    <ServiceFactoryProvider>
      <NavigationContainer initialState={{ routes: [{ name: 'settings' }, { name: 'profile' }] }}>
        <Settings.Navigator screenOptions={{ animation: 'none' }}>
          <Settings.Screen name="settings">{() => null}</Settings.Screen>
          <Settings.Screen name="profile" component={ProfileSettingsPageContent} />
        </Settings.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>,
  );
};
const write = async (field: RegExp, text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText(field), text);
const save = async () => {
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
};
const hasClosed = () => waitForElementToBeRemoved(() => screen.queryByPlaceholderText(/^About/));

test('a user who left the sign-up before entering a name can create the profile in the settings', async () => {
  hub.accounts.put({ uid: 'ann', phoneNumber: '+12025550101' });
  await open();
  await write(/^User Name/, 'ann_lee');
  await write(/^First Name/, 'Ann');
  await write(/^Last Name/, 'Lee');
  await write(/^Email/, 'ann@example.com');
  await write(/^About/, 'Potter');
  await save();
  await hasClosed();
  const profile = { username: 'ann_lee', bio: 'Potter', userType: 'normal' };
  expect(hub.documents.get('profiles/ann')).toMatchObject(profile);
});

test('the form ignores edits while it is saving, and accepts them again if that fails', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  let fail = (_failure: Error) => {};
  globalThis.fetch = () => new Promise((_, reject) => (fail = reject));
  await open();
  await write(/^About/, 'Painter');
  await save();
  for (const field of [/^User Name/, /^First Name/, /^Last Name/, /^Email/, /^About/])
    await write(field, 'Late');
  await act(async () => fail(new Error('No network')));
  expect(alert).toHaveBeenCalledTimes(1);
  globalThis.fetch = askApi;
  screen.getByDisplayValue('Painter');
  await write(/^First Name/, 'Anna');
  await save();
  await hasClosed();
  const profile = { username: 'ann_lee', firstName: 'Anna', bio: 'Painter' };
  expect(hub.documents.get('profiles/ann')).toMatchObject(profile);
});
