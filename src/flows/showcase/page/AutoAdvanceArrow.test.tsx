import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BehaviorSubject } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { currentVideoProgress$ } from '@/flows/showcase/context/currentVideoProgress$';
import { ShowCaseUserInteractedContext } from '@/flows/showcase/context/ShowCaseUserInteractedContext';
import { AutoAdvanceArrow } from './AutoAdvanceArrow';

const Root = createStackNavigator();
const show = CurrentShow.UpcomingShow.create({ id: 'kiln' } as UpcomingShow);

test('a preview advances to the next show when its video restarts, until the user touches it', () => {
  const onPress = jest.fn();
  const interacted$ = new BehaviorSubject(false);
  render(
    <NavigationContainer>
      <Root.Navigator>
        <Root.Screen name="discovery">
          {() => (
            <ShowCaseUserInteractedContext value={{ interacted$ }}>
              <AutoAdvanceArrow show={show} onPress={onPress} />
            </ShowCaseUserInteractedContext>
          )}
        </Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
  );
  const play = (id: string, ...progress: number[]) =>
    act(() => {
      for (const reached of progress) currentVideoProgress$.next({ id, progress: reached });
    });
  play('upcomingShow-kiln', 0, 0.5, 0.5, 0.9);
  play('reel-other', 0.95, 0.1);
  expect(onPress).not.toHaveBeenCalled();
  play('upcomingShow-kiln', 0.9, 0.01);
  expect(onPress).toHaveBeenCalledTimes(1);

  act(() => interacted$.next(true));
  play('upcomingShow-kiln', 0.9, 0.01);
  expect(onPress).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Next show' }));
  expect(onPress).toHaveBeenCalledTimes(2);
});
