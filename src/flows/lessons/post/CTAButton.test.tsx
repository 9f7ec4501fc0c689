import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { CTAButton } from './CTAButton';

jest.mock('@/appComponents/rovanta/useCreateRovanta', () => ({ useCreateRovanta: () => jest.fn() }));
jest.mock('@/appComponents/clips/useAddClipNavigation', () => ({ useAddClipNavigation: () => jest.fn() }));
jest.useFakeTimers();

const Root = createStackNavigator();
const navigation = createNavigationContainerRef();

test.each([
  ['https://shop.example/a?b=c', true],
  ['other-app://cart', true],
  ['mailto:help@shop.example', true],
  ['javascript:alert(1)', false],
  [' java\tscr\nipt:alert(1)', false],
])('the button opens the link %j after the post has closed: %p', async (link, isFollowed) => {
  const followed: unknown[] = [];
  jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
    followed.push([address, screen.queryByText('Go')]);
    return true;
  });
  render(
    <NavigationContainer ref={navigation}>
      <Root.Navigator>
        <Root.Screen name="home">{() => null}</Root.Screen>
        <Root.Screen name="post">{() => <CTAButton title="Go" link={link} onPress={() => {}} />}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('post' as never));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByText('Go'));
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(followed).toEqual(isFollowed ? [[link, null]] : []);
});
