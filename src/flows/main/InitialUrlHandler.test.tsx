import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { linking } from '@/app/linking/linking';
import { config } from '@/services/environment';
import { getInitialUrl, updateInitialUrl } from '@/services/linking/initialUrlState';
import { InitialUrlHandler } from './InitialUrlHandler';

const Stack = createStackNavigator();
const Shown = () => <Text>{JSON.stringify(useRoute().params)}</Text>;

test.each(['kestrix://profile/u1?scene=push', 'https://shop.example/profile/u1?scene=push#top'])(
  'the home page opens the app’s initial URL %s, and then clears it',
  async (url) => {
    jest.useFakeTimers();
    config.url = 'https://shop.example';
    updateInitialUrl(url);
    const app = render(
      <NavigationContainer linking={{ ...linking, getInitialURL: () => null }}>
        <Stack.Navigator>
          <Stack.Screen name="home" component={InitialUrlHandler} />
          <Stack.Screen name="profile" component={Shown} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(app.getByText(/"uid":"u1".*"scene":"push"/)).toBeTruthy();
    expect(getInitialUrl()).toBeNull();
  },
);
