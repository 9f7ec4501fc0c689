import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { SearchBar } from '@/components/search/SearchBar';
import { BoolSelectorCell } from './BoolSelectorCell';
import { DatePickerCell } from './DatePickerCell';
import { SelectorCell } from './SelectorCell';
import { TableCell } from './TableCell';
import { TableSection } from './TableSection';

jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: 'DateTimePicker' }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

test('a section draws one line between every two visible cells, and none for hidden ones', () => {
  const cell = <Text>cell</Text>;
  const lineCount = (...children: React.ReactNode[]) => {
    render(<TableSection>{children}</TableSection>);
    return screen
      .UNSAFE_queryAllByType(View)
      .filter(({ props }) => StyleSheet.flatten(props.style)?.borderBottomWidth).length;
  };
  expect(lineCount(cell, null, cell)).toBe(1);
  expect(lineCount(false, cell, [cell, cell])).toBe(2);
  expect(lineCount(undefined, cell, false, '')).toBe(0);
});

test('a row distinguishes a press from a very long one, and ignores presses when disabled', async () => {
  const onPress = jest.fn();
  const onLongPress = jest.fn();
  const view = render(<TableCell title="Version" onPress={onPress} onLongPress={onLongPress} />);
  await user.longPress(screen.getByRole('button'), { duration: 2000 });
  await user.longPress(screen.getByRole('button'), { duration: 3100 });
  view.rerender(<TableCell title="Version" onPress={onPress} onLongPress={onLongPress} disabled />);
  await user.press(screen.getByRole('button'));
  expect([onPress.mock.calls.length, onLongPress.mock.calls.length]).toEqual([1, 1]);
});

test('selector cells ignore presses when they are read-only or disabled', async () => {
  const onPress = jest.fn();
  const onChange = jest.fn();
  render(
    <>
      <SelectorCell value="" placeholder="Select State" onPress={onPress} />
      <SelectorCell value="CA" readonly onPress={onPress} />
      <BoolSelectorCell title="Practice" value onChange={onChange} />
      <BoolSelectorCell title="Locked" value={false} disabled onChange={onChange} />
    </>,
  );
  for (const text of ['Select State', 'CA', 'Practice', 'Locked']) await user.press(screen.getByText(text));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onChange.mock.calls).toEqual([[false]]);
});

test('opening the calendar on an iPhone closes the keyboard', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  render(<DatePickerCell onChange={jest.fn()} />);
  await user.press(screen.getByText('Date/Time'));
  expect(screen.UNSAFE_getByProps({ mode: 'datetime' })).toBeTruthy();
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('a search bar shows and updates the text that it shares with its owner', () => {
  const text = new BehaviorSubject('');
  const written: string[] = [];
  text.subscribe((value) => written.push(value));
  render(<SearchBar text={text} allowClear />);
  const field = () => screen.getByPlaceholderText('Search...');
  fireEvent.changeText(field(), 'mug');
  act(() => text.next('cup'));
  expect(field().props.value).toBe('cup');
  fireEvent.press(screen.getByLabelText('Clear'));
  expect(written).toEqual(['', 'mug', 'cup', '']);
});
