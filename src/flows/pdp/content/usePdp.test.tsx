import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { usePdp } from './usePdp';

jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => undefined }));

const high = (height: number) => ({ nativeEvent: { layout: { height } } }) as LayoutChangeEvent;
const scrolledTo = (y: number) =>
  ({ nativeEvent: { contentOffset: { y } } }) as NativeSyntheticEvent<NativeScrollEvent>;

test('the top view replaces the pictures only once they are scrolled away', () => {
  const { result } = renderHook(() => usePdp({}));
  const isShownAfter = (change: () => void) => {
    act(change);
    return result.current.isTopViewVisible;
  };
  const layOut = (images: number, price: number) => () => {
    result.current.onImageContainerLayout(high(images));
    result.current.onPriceViewLayout(high(price));
  };
  expect(isShownAfter(layOut(300, 30))).toBe(false);
  expect(isShownAfter(() => result.current.onScroll(scrolledTo(100)))).toBe(false);
  expect(isShownAfter(() => result.current.onScroll(scrolledTo(331)))).toBe(true);
});
