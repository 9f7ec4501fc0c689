import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useContext } from 'react';
import { Text } from 'react-native';
import { type PanGesture, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { BottomSheetContext } from './BottomSheetContext';
import { MobileBottomPanel } from './MobileBottomPanel';
import { OnBottomSheetDismiss } from './OnBottomSheetDismiss';
import { PanelBottomView } from './PanelBottomView';
import { PanelScrollView } from './PanelScrollView';
import { PanelScrollViewProvider } from './PanelScrollViewProvider';
import { SheetDragContext } from './SheetDragContext';
import { SnapBottomSheet, type SnapBottomSheetHandle } from './SnapBottomSheet';
import { usePreventDragToDismissWhenMounted } from './usePreventDragToDismissWhenMounted';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const wait = () => act(() => jest.advanceTimersByTime(1500));

let height: { value: number } | undefined;
let drag: PanGesture | undefined;
const Content = ({ needsAnswer }: { needsAnswer: boolean }) => {
  height = useContext(BottomSheetContext)?.pos;
  drag = useContext(SheetDragContext)?.drag;
  usePreventDragToDismissWhenMounted(needsAnswer);
  return (
    <PanelScrollViewProvider>
      <PanelScrollView>
        <Text>content</Text>
      </PanelScrollView>
      <PanelBottomView>
        <Text>buttons</Text>
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};
const onDismiss = jest.fn();
const sheet = createRef<SnapBottomSheetHandle>();
const panel = (needsAnswer = false, snapPoints = [0, 400, 700]) => (
  <MobileBottomPanel
    snapPoints={snapPoints}
    controls={
      <>
        <SnapBottomSheet to={1} ref={sheet} />
        <OnBottomSheetDismiss onDismiss={onDismiss} />
      </>
    }
  >
    <Content needsAnswer={needsAnswer} />
  </MobileBottomPanel>
);
const pressBeside = () => fireEvent.press(screen.UNSAFE_getByProps({ tabIndex: -1 }));
beforeEach(() => onDismiss.mockClear());

test('a sheet opens, moves, adapts to a rotated window, and reports once that it has closed', () => {
  const { rerender } = render(panel());
  wait();
  expect(height?.value).toBe(400);
  const whenThere = jest.fn();
  act(() => sheet.current?.snapTo(2, whenThere));
  expect(whenThere).not.toHaveBeenCalled();
  wait();
  expect(height?.value).toBe(700);
  expect(whenThere).toHaveBeenCalledTimes(1);
  rerender(panel(false, [0, 200, 350]));
  wait();
  expect(height?.value).toBe(350);
  pressBeside();
  expect(onDismiss).not.toHaveBeenCalled();
  wait();
  expect(height?.value).toBe(0);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('the buttons of a sheet stay visible, and its list ends above them', () => {
  render(panel());
  wait();
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn).toContain('"marginBottom":300');
  expect(drawn).toContain('"translateY":-300');
});

test('a sheet that is closed while it opens stays closed', () => {
  render(panel());
  act(() => sheet.current?.snapTo(0));
  wait();
  expect(height?.value).toBe(0);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a sheet that closes by itself does so even if a finger is moving it', () => {
  render(panel());
  wait();
  const whenThere = jest.fn();
  act(() => sheet.current?.snapTo(0, whenThere));
  act(() => jest.advanceTimersByTime(50));
  if (drag) fireGestureHandler(drag, [{ state: State.ACTIVE }, { translationY: 5 }]);
  wait();
  expect(height?.value).toBe(0);
  expect(whenThere).toHaveBeenCalledTimes(1);
});

test('a press beside the sheet does not close it while its page needs an answer', () => {
  const { rerender } = render(panel(true));
  wait();
  pressBeside();
  wait();
  expect(height?.value).toBe(400);
  rerender(panel(false));
  pressBeside();
  wait();
  expect(height?.value).toBe(0);
});
