import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Colors } from '@/components/look/Colors';
import { Button } from './Button';
import { ButtonText } from './ButtonText';
import { ButtonTextStyleProvider } from './ButtonTextStyleProvider';
import { ButtonVariant } from './ButtonVariant';
import { CircleButtonStepper } from './CircleButtonStepper';
import { DefaultButtonVariantProvider } from './DefaultButtonVariantProvider';
import { LoadableButton } from './LoadableButton';
import { TinyButton } from './TinyButton';
import { VariantButton } from './VariantButton';

const lookOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);
const frame = () => screen.getByRole('button');
const ground = () => StyleSheet.flatten(frame().props.style).backgroundColor;

test.each([
  [{}, Colors.Purple, Colors.White, 1],
  [{ backgroundColor: '#fff' }, '#fff', Colors.Black, 1],
  [{ backgroundColor: Colors.Gray3, whiteText: true }, Colors.Gray3, Colors.White, 1],
  [{ backgroundColor: Colors.Lime, disabled: true }, Colors.DisabledSolid, Colors.White, 0],
  [{ backgroundColor: '#fff', loading: true }, Colors.DisabledSolid, Colors.Black, 0],
])(
  'a button with %j has the right colours, and reacts to presses only if it is enabled',
  (props, shownGround, shownText, presses) => {
    const onPress = jest.fn();
    render(<Button title="Save" onPress={onPress} {...props} />);
    fireEvent.press(frame());
    expect([ground(), lookOf('Save').color, onPress.mock.calls.length]).toEqual([
      shownGround,
      shownText,
      presses,
    ]);
  },
);

const RowWithAction = ({ onPress }: { onPress?: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={useOnPromise(() => onPress?.()).onPromise} />
);

test.each([
  ['a button', Button],
  ['a small button', TinyButton],
  ['anything that runs an action', RowWithAction],
])('two presses on %s that a busy phone reports at once count as one', async (_name, Pressed) => {
  const onPress = jest.fn();
  render(<Pressed title="Save" onPress={onPress} />);
  const pressTwice = () =>
    act(async () => {
      for (let presses = 0; presses < 2; presses++) fireEvent.press(frame());
    });
  await pressTwice();
  expect(onPress).toHaveBeenCalledTimes(1);
  await pressTwice();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the text of a variant button has the style of the provided variant', () => {
  render(
    <DefaultButtonVariantProvider ButtonVariant={ButtonVariant}>
      <VariantButton backgroundColor={Colors.Lime}>{'Save'}</VariantButton>
    </DefaultButtonVariantProvider>,
  );
  expect(ground()).toBe(Colors.Lime);
  expect(lookOf('Save')).toMatchObject({ fontFamily: 'Montserrat-Bold', color: Colors.Black });
});

test('nested button text styles are merged, and the inner one wins', () => {
  render(
    <ButtonTextStyleProvider style={{ color: 'red', fontSize: 10 }}>
      <ButtonTextStyleProvider style={{ fontSize: 20 }}>
        <ButtonText>{'Both'}</ButtonText>
      </ButtonTextStyleProvider>
    </ButtonTextStyleProvider>,
  );
  expect(lookOf('Both')).toEqual({ color: 'red', fontSize: 20 });
});

test('a loading button ignores presses unless it is explicitly enabled', () => {
  const onPress = jest.fn();
  const press = (button: React.ReactElement) => {
    const { unmount } = render(button);
    fireEvent.press(frame());
    unmount();
    return onPress.mock.calls.length;
  };
  expect(press(<LoadableButton loading onPress={onPress} />)).toBe(0);
  expect(press(<LoadableButton loading disabled={false} onPress={onPress} />)).toBe(1);
  expect(press(<TinyButton title="Complete" loading onPress={onPress} />)).toBe(2);
});

test('a small button keeps its accessible name while it shows a spinner', () => {
  render(<TinyButton title="Follow" loading />);
  screen.getByRole('button', { name: 'Follow' });
});

test('the stepper stays within its limits, but its field can be emptied', () => {
  const onChange = jest.fn();
  render(<CircleButtonStepper current={1} min={1} max={100} onChange={onChange} />);
  fireEvent.press(screen.getByLabelText('Less'));
  fireEvent.press(screen.getByLabelText('More'));
  const field = screen.getByLabelText('Quantity');
  for (const text of ['250', '', '-4', '12 pieces', 'x']) fireEvent.changeText(field, text);
  expect(onChange.mock.calls.flat()).toEqual([2, 100, 0, 1, 12, 0]);
});

const Quantity = () => {
  const [current, setCurrent] = useState(20);
  return <CircleButtonStepper current={current} min={1} max={5000} onChange={setCurrent} />;
};

// "<" takes the last character away.
test.each([
  ['5.00', '5.00', 5],
  ['$5', '$5', 5],
  ['.50', '.50', 1],
  ['05', '05', 5],
  ['1,000', '1000', 1000],
  ['1,000<', '100', 100],
  ['12345', '5000', 5000],
])('"%s" typed into a stepper is shown as "%s" and counts as %d', (keys, shown, count) => {
  render(<Quantity />);
  const field = () => screen.getByLabelText('Quantity');
  fireEvent.changeText(field(), '');
  for (const key of keys) {
    const { value } = field().props;
    fireEvent.changeText(field(), key === '<' ? value.slice(0, -1) : value + key);
  }
  expect(field().props.value).toBe(shown);
  fireEvent.press(screen.getByLabelText('More'));
  expect(field().props.value).toBe(String(Math.min(5000, count + 1)));
});

test('a typed number stays until the stepper gets a different value or the field loses focus', () => {
  const stepper = (current: number) => (
    <CircleButtonStepper current={current} min={1} max={999} onChange={() => {}} />
  );
  const { rerender } = render(stepper(120));
  const field = () => screen.getByLabelText('Quantity');
  const seen: string[] = [];
  fireEvent.changeText(field(), '20');
  seen.push(field().props.value);
  for (const current of [20, 21, 20]) {
    rerender(stepper(current));
    seen.push(field().props.value);
  }
  fireEvent.changeText(field(), '5');
  fireEvent(field(), 'blur');
  seen.push(field().props.value);
  expect(seen).toEqual(['20', '20', '21', '20', '20']);
});
