import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationProp,
  StackActions,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import type { RootStackParamList } from '@/components/navigation/routes';
import { reuseOpenPages } from './reuseOpenPages';

const Stack = createStackNavigator<RootStackParamList>();
/** The `navigation` property of each page, in the order in which the pages were opened. */
let pages: NavigationProp<RootStackParamList>[];
const Page = ({ navigation }: { navigation: NavigationProp<RootStackParamList> }) => {
  if (!pages.includes(navigation)) pages.push(navigation);
  return null;
};

const kiln = { urlCode: 'kiln', title: undefined };
test.each([
  ['a second press on the same link does not open a second page', 0, kiln, 2],
  ['a press on the link to another show opens another page', 0, { ...kiln, urlCode: 'glaze' }, 3],
  ['a page can open the same page again on top of itself', 1, kiln, 3],
])('%s', (_, from, params, count) => {
  pages = [];
  render(
    <NavigationContainer>
      <Stack.Navigator UNSTABLE_router={reuseOpenPages}>
        <Stack.Screen name="home" component={Page} />
        <Stack.Screen name="showcase" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const press = (page: number, show: object) =>
    act(() => pages[page]?.dispatch(StackActions.push('showcase', { ...show })));
  press(0, kiln);
  press(from, params);
  expect(pages[0]?.getState().routes).toHaveLength(count);

  // After going back, the same page can be opened again.
  act(() => pages[0]?.dispatch(StackActions.popToTop()));
  press(0, kiln);
  expect(pages[0]?.getState().routes).toHaveLength(2);
});

const Tab = createBottomTabNavigator();
const Nothing = () => null;
let renderTabs: () => void;
const Home = () => {
  const [areRendered, setRendered] = useState(false);
  renderTabs = () => setRendered(true);
  return (
    areRendered && (
      <Tab.Navigator>
        <Tab.Screen name="videoFeeds" component={Nothing} />
        <Tab.Screen name="shop" component={Nothing} />
      </Tab.Navigator>
    )
  );
};

test('the browser’s Forward to a show from before the main tabs were rendered keeps the open tab', () => {
  const container = createNavigationContainerRef<RootStackParamList>();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator UNSTABLE_router={reuseOpenPages}>
        <Stack.Screen name="home" component={Home} />
        <Stack.Screen name="showcase" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => container.dispatch(StackActions.push('showcase', kiln)));
  const left = container.getRootState();
  act(() => container.goBack());
  act(renderTabs);
  act(() => container.navigate('home', { screen: 'shop' }));
  const tabs = container.getRootState()?.routes[0]?.state;
  act(() => container.resetRoot(left));
  expect(container.getCurrentRoute()?.name).toBe('showcase');
  expect(container.getRootState()?.routes[0]?.state).toEqual(tabs);
});
