import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { spreadTabs } from '@/components/navigation/spreadScreens';
import { wrapNavigatorTab } from '@/components/navigation/wrapNavigatorTab';
import { createTopTabNavigator } from './createTopTabNavigator';
import type { TopTabBarProps } from './TopTabBarProps';

jest.mock('@/components/layout/outOfSight', () => ({ outOfSight: { visibility: 'hidden' } }));

const Tab = createTopTabNavigator<ParamListBase>();
const tab = (text: string) => wrapNavigatorTab(() => <Text>{text}</Text>);
const tabs = { a: tab('Stores'), b: tab('Shows'), c: tab('Products') };
const drawBar = ({ state, navigation }: TopTabBarProps) =>
  state.routes.map(({ key, name }) => (
    <Text key={key} onPress={() => navigation.navigate(name)}>
      {name}
    </Text>
  ));
const shown = ['Stores', 'Shows', 'Products'];
const onView = () => shown.filter((text) => screen.queryByText(text));
const made = () => shown.filter((text) => screen.queryByText(text, { includeHiddenElements: true }));

test('the page that is left stays in sight until the next one has slid in', () => {
  jest.useFakeTimers();
  render(
    <NavigationContainer>
      <Tab.Navigator tabBar={drawBar}>{spreadTabs(Tab.Screen, tabs)}</Tab.Navigator>
    </NavigationContainer>,
  );
  const isInSight = () =>
    screen
      .UNSAFE_getAllByType(View)
      .filter(({ props }) => props.role === 'tabpanel')
      .map(({ props }) => StyleSheet.flatten(props.style).visibility !== 'hidden');
  expect(isInSight()).toEqual([true, false, false]);
  fireEvent.press(screen.getByText('b'));
  expect(isInSight()).toEqual([true, true, true]);
  act(() => jest.runAllTimers());
  expect(isInSight()).toEqual([false, true, false]);
  jest.useRealTimers();
});

test('a press or a swipe shows a tab, which is rendered only then and stays mounted', () => {
  render(
    <NavigationContainer>
      <Tab.Navigator initialRouteName="b" tabBar={drawBar}>
        {spreadTabs(Tab.Screen, tabs)}
      </Tab.Navigator>
    </NavigationContainer>,
  );
  const pager = screen.UNSAFE_getByType(ScrollView);
  const swipeTo = (x: number, width = 100) =>
    fireEvent.scroll(pager, { nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width } } });
  expect([onView(), made()]).toEqual([['Shows'], ['Shows']]);

  // Now the size of the pages is known.
  fireEvent(pager, 'layout', { nativeEvent: { layout: { width: 100, height: 100 } } });
  fireEvent.press(screen.getByText('a'));
  expect([onView(), made()]).toEqual([['Stores'], ['Stores', 'Shows']]);
  for (const x of [60, 0, 40, 70, 100]) swipeTo(x);
  expect([onView(), made()]).toEqual([['Shows'], ['Stores', 'Shows']]);

  // Covered by another page, a browser's pager reports offset 0 and width 0; in a rotated window, a new width.
  for (const width of [0, 220]) swipeTo(0, width);
  expect(onView()).toEqual(['Shows']);
});

let signIn: () => void;
const OwnPage = () => {
  const [user, setUser] = useState('visitor');
  signIn = () => setUser('mia');
  return (
    <Tab.Navigator key={user} tabBar={drawBar}>
      {spreadTabs(Tab.Screen, tabs)}
    </Tab.Navigator>
  );
};

test('a page that opened on a later tab stays there when it mounts anew, as for another user', () => {
  const container = createNavigationContainerRef<ParamListBase>();
  const Stack = createStackNavigator<ParamListBase>();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="home" component={View} />
        <Stack.Screen name="own" component={OwnPage} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => container.navigate('own', { screen: 'b' }));
  expect(onView()).toEqual(['Shows']);
  act(signIn);
  expect(onView()).toEqual(['Shows']);
});
