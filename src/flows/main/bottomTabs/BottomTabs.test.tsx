import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { BottomTabs } from './BottomTabs';

const hub = createHub();
const client = provideCloud(openClient(hub));
const settle = () => act(() => sleep(20));

const Tab = createBottomTabNavigator<ParamListBase>();
const Page = () => null;
const onTabPress = jest.fn((name: string) => name === 'shop');
const keepUserTabClosed = { tabPress: (event: { preventDefault(): void }) => event.preventDefault() };

const press = (label: string) => fireEvent.press(screen.getByRole('tab', { name: label }));

test('the bar opens the pressed tab, unless `onTabPress` or a listener handles the press', async () => {
  render(
    <NavigationContainer>
      <Tab.Navigator tabBar={(bar) => <BottomTabs {...bar} onTabPress={onTabPress} />}>
        <Tab.Screen name="videoFeeds" component={Page} />
        <Tab.Screen name="discovery" component={Page} />
        <Tab.Screen name="shop" component={Page} />
        <Tab.Screen name="user" component={Page} listeners={keepUserTabClosed} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  await settle();
  expect(screen.getByText('Feed')).toBeOnTheScreen();
  expect(screen.queryByText('Discover')).toBeNull();
  press('Discover');
  expect(screen.getByText('Discover')).toBeOnTheScreen();
  press('Shop');
  press('Profile');
  press('Discover');
  expect(screen.getByText('Discover')).toBeOnTheScreen();
  expect(onTabPress.mock.calls.map(([name]) => name)).toEqual(['discovery', 'shop']);
});

test('the selected user tab shows the name of a signed-in user, but not that of a guest', async () => {
  hub.accounts.put({ uid: 'ann' });
  hub.accounts.put({ uid: 'gus' });
  hub.documents.set('profiles/ann', {
    firstName: 'Ann',
    lastName: 'Lee',
    userType: 'normal',
    storeFrontName: 'Hats',
  });
  hub.documents.set('profiles/gus', { firstName: 'Gus', userType: 'guest' });
  render(
    <NavigationContainer>
      <Tab.Navigator tabBar={(bar) => <BottomTabs {...bar} />}>
        <Tab.Screen name="user" component={Page} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  const signIn = async (uid: string) => {
    await client.auth.signInWithCustomToken(hub.accounts.customToken(uid));
    await settle();
  };
  await signIn('ann');
  expect(screen.getByText('Ann L.')).toBeOnTheScreen();
  await signIn('gus');
  expect(screen.queryByText('Gus')).toBeNull();
});
