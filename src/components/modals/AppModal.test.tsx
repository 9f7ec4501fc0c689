import { act, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { StyleSheet, Text, type ViewStyle } from 'react-native';
import type { BehaviorSubject } from 'rxjs';
import AppModal from './AppModal';
import { AppModalContext, type AppModalEntry } from './AppModalContext';
import { AppModalProvider } from './AppModalProvider';

let slot: BehaviorSubject<AppModalEntry | null>;
const Slot = () => {
  slot = useContext(AppModalContext) ?? slot;
  return null;
};

interface Modal {
  name: string;
  visible?: boolean;
  containerStyle?: ViewStyle;
}
const screenWith = (...modals: Modal[]) => (
  <AppModalProvider>
    <Slot />
    {modals.map(({ name, visible = true, containerStyle }) => (
      <AppModal key={name} visible={visible} containerStyle={containerStyle}>
        <Text>{name}</Text>
      </AppModal>
    ))}
  </AppModalProvider>
);
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const wait = (milliseconds = 400) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('modals are shown one at a time, in the order in which they were requested', () => {
  const { rerender } = render(screenWith({ name: 'a' }, { name: 'b' }, { name: 'c' }));
  wait();
  expect(shown()).toEqual(['a']);
  // b re-renders while it waits, and keeps its place in the queue.
  rerender(screenWith({ name: 'a' }, { name: 'b', containerStyle: { maxWidth: 300 } }, { name: 'c' }));
  rerender(screenWith({ name: 'a', visible: false }, { name: 'b' }, { name: 'c' }));
  wait();
  expect(shown()).toEqual(['b']);
  rerender(screenWith({ name: 'b' }));
  wait();
  expect(shown()).toEqual(['b']);
  rerender(screenWith());
  wait();
  expect(shown()).toEqual([]);
});

test('a modal closed while it is still opening disappears and does not block the page', () => {
  const { rerender } = render(screenWith({ name: 'a' }));
  wait(70);
  rerender(screenWith({ name: 'a', visible: false }));
  wait();
  // By now the guard against late presses on the closed modal has gone, too.
  wait(500);
  expect(screen.toJSON()).toMatchObject({
    props: { 'aria-hidden': false, pointerEvents: 'box-none' },
    children: null,
  });
});

test('an entry written into the slot replaces the current modal, and stays when that modal unmounts', () => {
  const { rerender } = render(screenWith({ name: 'a' }));
  wait();
  act(() => slot.next({ visible: true, _modalKey: Math.random(), children: <Text>guest</Text> }));
  wait();
  expect(shown()).toEqual(['guest']);
  rerender(screenWith());
  wait();
  expect(shown()).toEqual(['guest']);
  act(() => slot.next(null));
  wait();
  expect(shown()).toEqual([]);
});

test('an open modal applies new properties at once', () => {
  const { rerender } = render(screenWith({ name: 'a' }));
  wait();
  rerender(screenWith({ name: 'a', containerStyle: { maxWidth: 222 } }));
  expect(StyleSheet.flatten(screen.UNSAFE_getByProps({ role: 'dialog' }).props.style)).toMatchObject({
    maxWidth: 222,
  });
});
