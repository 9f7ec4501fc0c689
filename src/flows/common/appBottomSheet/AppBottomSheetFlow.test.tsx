import { NavigationContainer, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationProp } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import AppBottomSheetFlow from './AppBottomSheetFlow';

const mockFirst = ({ sellerId }: { sellerId?: string }) => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  return <Text onPress={() => navigation.push('_chatSettings')}>{`Tip for ${sellerId}`}</Text>;
};
const mockSecond = ({ sellerId }: { sellerId?: string }) => {
  const navigation = useNavigation();
  return <Text onPress={navigation.goBack}>{`Settings of ${sellerId}`}</Text>;
};
jest.mock('./sheetPages', () => ({
  sheetPages: {
    _notCustomerTip: async () => ({ default: mockFirst }),
    _chatSettings: async () => ({ default: mockSecond }),
  },
  sheetPagesWithoutSpinner: new Set(),
}));
jest.mock('@/components/layout/useIsMobileLayout');

const Stack = createStackNavigator();
const open = async (isMobile: boolean) => {
  jest.mocked(useIsMobileLayout).mockReturnValue(isMobile);
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="page">
          {() => (
            <AppBottomSheetFlow
              initialScreen="_notCustomerTip"
              initialParams={{ sellerId: 'ann' }}
              modalWrapperProps={{ width: 300 }}
            />
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await screen.findByText('Tip for ann');
};
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await act(async () => jest.advanceTimersByTime(1000));
};

test.each([
  ['bottom sheet on a phone', true, { left: 0, right: 0 }],
  ['card on a wide screen', false, { width: 300 }],
])('the user can open another page and go back inside the %s', async (_name, isMobile, place) => {
  await open(isMobile);
  const box = screen.UNSAFE_getByProps({ role: 'dialog' });
  expect(StyleSheet.flatten(box.props.style)).toMatchObject(place);
  await press('Tip for ann');
  await press('Settings of undefined');
  expect(screen.getByText('Tip for ann')).toBeOnTheScreen();
});
