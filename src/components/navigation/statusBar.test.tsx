import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { BottomSheetContext } from '@/components/sheets/BottomSheetContext';
import { FlowFrame } from './FlowFrame';
import { spreadScreens } from './spreadScreens';
import { useStatusBarStyle } from './useStatusBarStyle';
import { wrapNavigatorScreen } from './wrapNavigatorScreen';

jest.mock('@/components/layout/useIsMobileLayout', () => ({ useIsMobileLayout: () => true }));

const Root = createStackNavigator<ParamListBase>();
const Steps = createStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();
const { _propsStack: asked } = StatusBar as unknown as { _propsStack: { barStyle: { value: string } }[] };

const Film = wrapNavigatorScreen(() => {
  useStatusBarStyle('light');
  return null;
});
const Settings = wrapNavigatorScreen(() => (
  <FlowFrame>
    <Steps.Navigator>
      {spreadScreens(Steps.Screen, { list: wrapNavigatorScreen(() => null), film: Film })}
    </Steps.Navigator>
  </FlowFrame>
));
const ProductInSheet = () => {
  useStatusBarStyle('dark');
  return null;
};
const Show = wrapNavigatorScreen(() => {
  useStatusBarStyle('light');
  return (
    <BottomSheetContext value={{} as never}>
      <ProductInSheet />
    </BottomSheetContext>
  );
});

test('the status bar has the style of the page in front, also after going back, and ignores pages in a sheet', () => {
  const style = () => asked.at(-1)?.barStyle.value;
  const go = (name: string, params?: object) => act(() => container.navigate(name, params));
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>{spreadScreens(Root.Screen, { settings: Settings, showcase: Show })}</Root.Navigator>
    </NavigationContainer>,
  );
  expect(style()).toBe('dark-content');
  go('settings', { screen: 'film' });
  expect(style()).toBe('light-content');
  go('showcase');
  expect([style(), asked.length]).toEqual(['light-content', 1]);
  act(() => container.goBack());
  expect(style()).toBe('light-content');
  act(() => container.goBack());
  expect(style()).toBe('dark-content');
});
