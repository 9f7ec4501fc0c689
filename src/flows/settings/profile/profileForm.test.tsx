import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { answerFetch } from '@backend/rest/answerFetch';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import ProfileSettingsPageContent from './ProfileSettingsPageContent';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const Settings = createStackNavigator();

test('whoever left the sign-up before it asked for a name gets a profile here', async () => {
  const hub = createHub();
  hub.accounts.put({ uid: 'ann', phoneNumber: '+12025550101' });
  provideCloud(await openSignedIn(hub, 'ann'));
  answerFetch(hub);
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
  const write = async (field: RegExp, text: string) =>
    fireEvent.changeText(await screen.findByPlaceholderText(field), text);
  await write(/^User Name/, 'ann_lee');
  await write(/^First Name/, 'Ann');
  await write(/^Last Name/, 'Lee');
  await write(/^Email/, 'ann@example.com');
  await write(/^About/, 'Potter');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await waitForElementToBeRemoved(() => screen.queryByPlaceholderText(/^About/));
  const profile = { username: 'ann_lee', bio: 'Potter', userType: 'normal' };
  expect(hub.documents.get('profiles/ann')).toMatchObject(profile);
});
