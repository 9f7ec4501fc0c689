import { act, render, screen } from '@testing-library/react-native';
import * as haptics from 'expo-haptics';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { getAnimatedStyle } from 'react-native-reanimated';
import { defer } from '@/services/async/defer';
import { SwitchControl } from './SwitchControl';
import { switchGeometry, switchSizes } from './switchGeometry';

test('the track and the thumb have the right dimensions for each size', () => {
  expect(switchGeometry(switchSizes.large, false)).toMatchObject({
    trackWidth: 92,
    trackHeight: 47,
    onOffset: 48,
  });
  expect(switchGeometry(switchSizes.medium, false)).toMatchObject({
    offOffset: 1.5,
    onOffset: 37.5,
    thumbRadius: 3.5,
  });
  expect(switchGeometry(switchSizes.small, true)).toMatchObject({
    trackWidth: 54,
    trackRadius: 1000,
    thumbRadius: 1000,
  });
});

test('a tap calls `onChange` with the new value, even if haptic feedback fails', async () => {
  const tick = jest.spyOn(haptics, 'selectionAsync').mockRejectedValue(new Error('no motor'));
  const onChange = jest.fn();
  render(<SwitchControl aria-label="Mute" on={false} onChange={onChange} />);
  const tap = async () => {
    await act(async () => fireGestureHandler(getByGestureTestId('switch'), [{ state: State.ACTIVE }]));
  };
  await tap();
  await tap();
  expect(onChange.mock.calls).toEqual([[true], [true]]);
  expect(tick).toHaveBeenCalledTimes(2);
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test('the thumb stays on the new side while `onChange` is pending, and moves back if the value stays the same', async () => {
  jest.useFakeTimers();
  const request = defer();
  render(<SwitchControl aria-label="Mute" on={false} onChange={() => request.promise} />);
  // The border's colour changes as the thumb moves.
  const borderColor = async () => {
    await act(() => jest.advanceTimersByTimeAsync(300));
    return getAnimatedStyle(screen.getByRole('switch')).borderColor;
  };
  const off = await borderColor();
  fireGestureHandler(getByGestureTestId('switch'), [{ state: State.ACTIVE }]);
  const on = await borderColor();
  expect(on).not.toBe(off);
  expect(await borderColor()).toBe(on);
  await act(async () => request.resolve());
  expect(await borderColor()).toBe(off);
  jest.useRealTimers();
});
