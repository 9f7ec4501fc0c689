import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AppLayoutProvider } from './AppLayoutContext';
import { useAppLayoutContext } from './useAppLayoutContext';

const insets = { top: 20, right: 0, bottom: 0, left: 0 };
const Frame = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={{ ...insets }}>
    <AppLayoutProvider>{children}</AppLayoutProvider>
  </SafeAreaInsetsContext>
);

test('the layout follows the window size, and stays the same object if nothing has changed', () => {
  const { result, rerender } = renderHook(useAppLayoutContext, { wrapper: Frame });
  const layoutAt = (width: number) => {
    const size = { width, height: 800, scale: 2, fontScale: 1 };
    act(() => Dimensions.set({ window: size, screen: size }));
    return result.current;
  };
  const { rpx } = result.current;
  expect(layoutAt(1260)).toMatchObject({ mainNavStatus: 'collapsed', mainNavWidth: rpx(72) });
  expect(layoutAt(1261)).toMatchObject({
    mainNavStatus: 'expanded',
    mainContentWidth: 1261 - rpx(220),
    headerHeight: rpx(68) + 20,
    mainContentHeight: 800 - rpx(68) - 20,
  });
  expect(layoutAt(390)).toMatchObject({
    mainNavStatus: 'hidden',
    mainContentWidth: 390,
    mainContentHeight: 800,
  });
  const before = result.current;
  rerender({});
  expect(result.current).toBe(before);
});
