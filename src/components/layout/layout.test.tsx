import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Dimensions, Text, View } from 'react-native';
import { LayoutMeasurer } from './LayoutMeasurer';
import { ResponsiveContextProvider } from './ResponsiveContextProvider';
import { StackLayout } from './StackLayout';
import { useIsMobileLayout } from './useIsMobileLayout';
import { useParentLayout } from './useParentLayout';
import { useResponsiveContext } from './useResponsiveContext';

const resize = (width: number, height: number) => {
  const size = { width, height, scale: 2, fontScale: 1 };
  act(() => Dimensions.set({ window: size, screen: size }));
};

test('the layout and the scaled units follow the window size', () => {
  const { result } = renderHook(
    () => {
      const { rpx } = useResponsiveContext();
      return { isMobile: useIsMobileLayout(), rpx };
    },
    { wrapper: ResponsiveContextProvider },
  );
  resize(767, 1024);
  expect(result.current.isMobile).toBe(true);
  resize(768, 1024);
  expect(result.current.isMobile).toBe(false);
  resize(390, 844);
  const { rpx } = result.current;
  expect(rpx(375)).toBe(390);
  expect(rpx(-0.34 * 3)).toBeCloseTo(rpx(-0.34) * 3);
  expect(rpx(113, { round: true })).toBe(118);
});

const seen: unknown[] = [];
const Inside = () => {
  seen.push(useParentLayout());
  return null;
};

test('components in a `LayoutMeasurer` get its size and every change, except when another page covers it', () => {
  render(
    <>
      <Inside />
      <LayoutMeasurer>
        <Inside />
      </LayoutMeasurer>
    </>,
  );
  const layout = { x: 0, y: 0, width: 300, height: 200 };
  const measurer = screen.UNSAFE_getByType(LayoutMeasurer).findByType(View);
  fireEvent(measurer, 'layout', { nativeEvent: { layout } });
  fireEvent(measurer, 'layout', { nativeEvent: { layout } });
  fireEvent(measurer, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 0, height: 0 } } });
  expect(seen).toEqual([undefined, { width: 0, height: 0 }, { width: 300, height: 200 }]);
});

test('dividers appear only between visible children', () => {
  render(
    <StackLayout divider={<Text>{'|'}</Text>}>
      {null}
      <Text>{'a'}</Text>
      {false}
      <Text>{'b'}</Text>
    </StackLayout>,
  );
  expect(screen.UNSAFE_getAllByType(Text).map(({ props }) => props.children)).toEqual(['a', '|', 'b']);
});
