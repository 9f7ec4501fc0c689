import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Switch, Text } from 'react-native';
import { ContainerWithErrorTip } from './ContainerWithErrorTip';
import { Input } from './Input';
import { kErrorRed } from './kErrorRed';
import PhoneNumberInput from './PhoneNumberInput';
import { SelectList } from './SelectList';
import SwitchBtn from './SwitchBtn';
import { TextControl } from './TextControl';
import { usePhoneNumberInputs } from './usePhoneNumberInputs';

test('a phone number can be typed or pasted with its calling code, and is validated with it', async () => {
  const { result } = renderHook(() => usePhoneNumberInputs());
  const { prefix: code, phone: number, onPrefixChange, onPhoneChange } = result.current;
  const view = render(
    <PhoneNumberInput
      prefix={{ value: code, onChange: onPrefixChange }}
      phone={{ value: number, onChange: onPhoneChange }}
    />,
  );
  const show = () =>
    view.rerender(
      <PhoneNumberInput
        prefix={{ value: result.current.prefix, onChange: onPrefixChange }}
        phone={{ value: result.current.phone, onChange: onPhoneChange }}
      />,
    );
  const enter = (id: string, text: string) => {
    fireEvent.changeText(screen.getByTestId(id), text);
    show();
    return screen.getByTestId('login_phone_input').props.value;
  };
  expect(enter('login_phone_input', '20255501019')).toBe('202-555-0101');
  expect(enter('login_phone_input', '+1 (202) 555-0101')).toBe('202-555-0101');
  await waitFor(() => expect(result.current.isValid).toBe(true));
  expect(enter('login_country_input', '44')).toBe('2025550101');
  expect(result.current.prefix).toBe('+44');
  act(() => onPhoneChange('+447911123456'));
  await waitFor(() => expect([result.current.phone, result.current.isValid]).toEqual(['7911123456', true]));

  const type = (keys: string) =>
    [...keys].reduce((shown, key) => enter('login_phone_input', shown + key), enter('login_phone_input', ''));
  for (const [keys, prefix, phone] of [
    ['+44 7911 123456', '+44', '7911123456'],
    ['+353 85 0123456', '+353', '850123456'],
    ['+1 202 555 0101', '+1', '202-555-0101'],
    ['+49 1512 3456789', '+49', '15123456789'],
  ])
    expect([type(keys ?? ''), result.current.prefix]).toEqual([phone, prefix]);
  // A "+" typed in front of an existing number, or in place of its first digit, doesn't begin a calling code.
  expect([enter('login_phone_input', '+15123456789'), result.current.prefix]).toEqual(['15123456789', '+49']);
  expect([enter('login_phone_input', '+5123456789'), result.current.prefix]).toEqual(['5123456789', '+49']);
});

test.each([
  ['+1', '555-123-4567', true],
  ['+1', '222-333-4445', true],
  ['+1', '222-333-444', false],
  ['+44', '7', true],
  ['+44', '', false],
  ['+', '2223334445', false],
  ['+1', '+6581234567', false],
])('%s %s is a valid phone number: %s', (prefix, initialValue, isValid) => {
  const { result } = renderHook(() => usePhoneNumberInputs({ initialValue }));
  act(() => result.current.onPrefixChange(prefix));
  expect(result.current.isValid).toBe(isValid);
});

test('a field shows its error once the user pauses typing, and hides it as soon as it is fixed', () => {
  jest.useFakeTimers();
  const view = render(<Input placeholder="Name" value="a" />);
  const field = screen.getByPlaceholderText('Name');
  const invalid = () => screen.getByPlaceholderText('Name').props['aria-invalid'];
  fireEvent(field, 'focus');
  view.rerender(<Input placeholder="Name" value="ab" errorMsg="Too short" />);
  expect(invalid()).toBe(false);
  act(() => jest.advanceTimersByTime(1000));
  expect(invalid()).toBe(true);
  view.rerender(<Input placeholder="Name" value="abc" />);
  expect(invalid()).toBe(false);
  view.rerender(<Input placeholder="Name" value="ab" errorMsg="Too short" />);
  fireEvent(field, 'blur');
  expect(invalid()).toBe(true);
  jest.useRealTimers();
});

test('with `errorOnTheFlyDisabled`, an invalid text control turns red only after it has lost focus', () => {
  render(<TextControl placeholder="Code" status="invalid" errorOnTheFlyDisabled />);
  const field = screen.getByPlaceholderText('Code');
  const isRed = () => JSON.stringify(screen.toJSON()).includes(kErrorRed);
  const seen = [isRed()];
  for (const event of ['focus', 'blur', 'focus']) {
    fireEvent(field, event);
    seen.push(isRed());
  }
  expect(seen).toEqual([false, false, true, false]);
});

test('an error tip shows several lines as a bulleted list', () => {
  const view = render(<ContainerWithErrorTip errorMsg={['One', 'Two\nThree']} />);
  expect(screen.getAllByText('•')).toHaveLength(3);
  view.rerender(<ContainerWithErrorTip errorMsg="One" />);
  expect(screen.queryByText('•')).toBeNull();
});

const Settings = () => {
  const [settings, setSettings] = useState({ shows: false, orders: false });
  return (
    <>
      <SwitchBtn value={settings.shows} toggleSwitch={(shows) => setSettings({ ...settings, shows })} />
      <SwitchBtn
        value={settings.orders}
        disabled={!settings.shows}
        toggleSwitch={(orders) => setSettings({ ...settings, orders })}
      />
      <Text>{JSON.stringify(settings)}</Text>
    </>
  );
};

test("switches that edit the same settings do not undo each other's changes", () => {
  render(<Settings />);
  const flip = (index: number) =>
    fireEvent(screen.UNSAFE_getAllByType(Switch)[index] ?? screen.root, 'valueChange', true);
  flip(0);
  expect(screen.UNSAFE_getAllByType(Switch)[1]?.props.disabled).toBe(false);
  flip(1);
  expect(screen.getByText('{"shows":true,"orders":true}')).toBeTruthy();
});

test('a select list finds the selected items by key, and filters the items as the user types', () => {
  const items = ['US', 'FR', 'GF'].map((code) => ({ code }));
  const onSelect = jest.fn();
  render(
    <SelectList
      multiple
      items={items}
      keyExtractor={({ code }) => code}
      selected={[{ code: 'FR' }]}
      onSelect={onSelect}
      filter={(search, { code }) => code.toLowerCase().includes(search)}
      renderItem={({ item }) => <Text>{item.code}</Text>}
    />,
  );
  const marks = () => screen.getAllByRole('checkbox').map((row) => row.props.accessibilityState.checked);
  expect(marks()).toEqual([false, true, false]);
  fireEvent.changeText(screen.getByPlaceholderText('Search...'), 'f');
  expect(marks()).toEqual([true, false]);
  fireEvent.press(screen.getByText('GF'));
  expect(onSelect).toHaveBeenCalledWith(items[2]);
  expect(marks()).toEqual([true, false]);
});
