import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { provideCloud } from '@/services/cloud';
import { CommonSettings } from './CommonSettings';
import type { SettingsParamList } from './SettingsParamList';

provideCloud(openClient(createHub()));
const Settings = createStackNavigator<SettingsParamList>();

test('a saved card closes the form that waits for it, and nothing once that was left', async () => {
  let save = () => {};
  render(
    <NavigationContainer>
      <Settings.Navigator screenOptions={{ animation: 'none' }}>
        <Settings.Screen name="_main">
          {() => (
            <Suspense>
              <CommonSettings isSeller />
            </Suspense>
          )}
        </Settings.Screen>
        <Settings.Screen name="_payments">
          {({ navigation, route }) => {
            save = () => route.params?.onNewPaymentCreated?.({ isDefaultMethod: true });
            return <Text onPress={() => navigation.push('_newPayment', {})}>Cards</Text>;
          }}
        </Settings.Screen>
        <Settings.Screen name="_newPayment">
          {({ navigation }) => <Text onPress={() => navigation.goBack()}>Form</Text>}
        </Settings.Screen>
      </Settings.Navigator>
    </NavigationContainer>,
  );
  const openForm = async () => {
    fireEvent.press(await screen.findByText('Cards'));
    return screen.findByText('Form');
  };
  fireEvent.press(await screen.findByText('Payment Methods'));
  await openForm();
  act(() => save());
  expect(screen.queryByText('Form')).toBeNull();
  fireEvent.press(await openForm());
  act(() => save());
  screen.getByText('Cards');
});
