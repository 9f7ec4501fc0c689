import { NavigationContainer, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationProp } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { BottomSheetWrapper } from '@/components/sheets/BottomSheetWrapper';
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
          {() => <AppBottomSheetFlow initialScreen="_notCustomerTip" initialParams={{ sellerId: 'ann' }} />}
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

test.each([true, false])('a task goes on and back inside its sheet; phone: %s', async (isMobile) => {
  await open(isMobile);
  expect(screen.UNSAFE_queryAllByType(isMobile ? BottomSheetWrapper : ModalWrapper)).toHaveLength(1);
  await press('Tip for ann');
  await press('Settings of undefined');
  expect(screen.getByText('Tip for ann')).toBeOnTheScreen();
});
