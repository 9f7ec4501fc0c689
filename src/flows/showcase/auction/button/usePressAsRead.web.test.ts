import { act, createElement, type ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { type PriceKnowledge, usePressAsRead } from './usePressAsRead';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const bid = jest.fn();
const Button = ({ price, ...known }: { price: number } & PriceKnowledge) =>
  createElement(TouchableOpacity, usePressAsRead(`Bid ${price}`, { onPress: () => bid(price) }, known));

test('a click right after the price has changed does not bid the new price, unless the user has set it', () => {
  jest.useFakeTimers();
  const page = document.createElement('div');
  const root = createRoot(page);
  const show = (price: number, isOwnPrice = false) =>
    act(() => root.render(createElement(Button, { price, isOwnPrice })));
  // A click without `onPressIn`, as from a screen reader, or if the press began while the button was disabled.
  const click = () => act(() => page.querySelector<HTMLElement>('div')?.click());
  show(121);
  click();
  show(226);
  click();
  expect(bid.mock.calls).toEqual([[121]]);
  jest.advanceTimersByTime(1500);
  click();
  show(231, true);
  click();
  expect(bid.mock.calls).toEqual([[121], [226], [231]]);
});
