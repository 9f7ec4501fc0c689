import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInput } from 'react-native';
import Animated, { getAnimatedStyle } from 'react-native-reanimated';
import { Subject } from 'rxjs';
import { CollapsibleCommentInput } from './CollapsibleCommentInput';
import { type CollapseOptions, useCollapse } from './useCollapse';

test('the collapsed comment field expands when it gets the focus', () => {
  const onExpanded = jest.fn();
  render(
    <CollapsibleCommentInput autoCollapse maxWidth={200} text="@marcus_bell " onExpanded={onExpanded} />,
  );
  expect(screen.queryByLabelText('Send')).toBeNull();
  fireEvent(screen.getByDisplayValue('@marcus_bell '), 'focus');
  expect(screen.getByLabelText('Send')).toBeEnabled();
  expect(onExpanded).toHaveBeenCalledTimes(1);
});

test('the collapsed comment field expands when the user types, but not when autocorrect changes it on blur', () => {
  const collapsed = new Subject<boolean>();
  const onExpanded = jest.fn();
  const inputRef = createRef<TextInput>();
  render(<CollapsibleCommentInput {...{ inputRef, collapsed, onExpanded }} maxWidth={200} />);
  const field = screen.getByPlaceholderText('Say something...');
  const isFocused = jest.spyOn(inputRef.current as TextInput, 'isFocused');
  fireEvent(field, 'focus');
  act(() => collapsed.next(true));
  isFocused.mockReturnValue(false);
  fireEvent.changeText(field, 'The');
  expect(screen.queryByLabelText('Send')).toBeNull();
  isFocused.mockReturnValue(true);
  fireEvent.changeText(field, 'Then');
  expect(screen.getByLabelText('Send')).toBeTruthy();
  expect(onExpanded).toHaveBeenCalledTimes(1);
});

let focus: () => void;
const Field = (options: CollapseOptions) => {
  const { onFocus, animatedStyle } = useCollapse(createRef(), options);
  focus = onFocus;
  return <Animated.View testID="field" style={animatedStyle} />;
};

test('what a user writes stays in view when the field has to share its row with a bid button', () => {
  jest.useFakeTimers();
  const { rerender } = render(<Field />);
  act(focus);
  rerender(<Field autoCollapse maxWidth={260} />);
  for (let frame = 0; frame < 12; frame++) {
    act(() => jest.advanceTimersByTime(16));
    expect(getAnimatedStyle(screen.getByTestId('field'))).toEqual({ width: 260 });
  }
  jest.useRealTimers();
});
