/*
 * Checks the wrap page's text and orders button for two kinds of host and two layouts. Time is
 * faked, so the test can look at the navigation both before and after the delay.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { RootNavigation } from '@/components/navigation/routes';
import { RootNavigationContext } from '@/components/navigation/useRootNavigation';
import { StoreType } from '@/domain/enums/users';
import LivestreamWrapPage from './LivestreamWrapPage';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names start with "mock". The mocks read the value at each call, so every case can set its
 * own.
 */
let mockIsPhone = true;
jest.mock('@/components/layout/useIsMobileLayout', () => ({ useIsMobileLayout: () => mockIsPhone }));
let mockStoreType: StoreType | undefined;
jest.mock('@/services/session/useCurrentUserProfile', () => ({
  useCurrentUserProfile: () => ({ storeType: mockStoreType }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a seller on a phone', undefined, true, /start shipping/, 'Process your Orders'],
  ['a creator on a desktop', StoreType.Creator, false, /^Great show! It is a good time/, 'Check Orders'],
])('the button takes %s to the orders after the room has closed', (_, storeType, isPhone, text, button) => {
  mockIsPhone = isPhone;
  mockStoreType = storeType;
  const popToTop = jest.fn();
  const navigate = jest.fn();
  render(
    <RootNavigationContext value={{ popToTop, navigate } as unknown as RootNavigation}>
      <LivestreamWrapPage />
    </RootNavigationContext>,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: button }));
  expect(popToTop).toHaveBeenCalledTimes(1);
  // Right after the press only the stack may have been popped; opening the orders already would
  // skip the wait.
  expect(navigate).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  // On a phone the orders are a screen nested in the home route; on a desktop the storefront is a
  // route of its own.
  expect(navigate.mock.calls).toEqual([
    isPhone ? ['home', { screen: 'user', params: { screen: 'orders' } }, { pop: true }] : ['storefront'],
  ]);
});
