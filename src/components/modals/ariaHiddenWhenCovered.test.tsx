import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, type PropsWithChildren, useContext, useEffect } from 'react';
import { Text } from 'react-native';
import { GlobalLoading } from '@/components/actions/GlobalLoading';
import { LoadingIndicatorProvider } from '@/components/actions/LoadingIndicatorProvider';
import { HoldItemContext } from '@/components/menus/HoldItemContext';
import { HoldItemProvider } from '@/components/menus/HoldItemProvider';
import AppModal from './AppModal';
import { AppModalProvider } from './AppModalProvider';
import { AriaHiddenUnderPortal, useCoverPages } from './AriaHiddenUnderPortal';

const Card = () => <AppModal visible />;
const Menu = () => {
  const present = useContext(HoldItemContext);
  useEffect(() => {
    const menu = { placement: {}, backgroundMode: 'transparent', userInterfaceStyle: 'light' } as const;
    present({ ...menu, component: ({ close }) => <Text onPress={() => close()}>Close</Text> });
  }, [present]);
  return null;
};
const Prices = () => {
  useCoverPages();
  return null;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, ComponentType<PropsWithChildren>, ComponentType]>([
  ['a modal', AppModalProvider, Card],
  ['a menu', HoldItemProvider, Menu],
  [
    'the loading indicator',
    ({ children }) => <LoadingIndicatorProvider loadingIndicator={null}>{children}</LoadingIndicatorProvider>,
    GlobalLoading,
  ],
  ['a layer above all pages', AriaHiddenUnderPortal, Prices],
])('a screen reader skips the page while %s covers it, and reads it again afterwards', (_, Room, Cover) => {
  const room = (isCovered: boolean) => (
    <Room>
      <Text>Page</Text>
      {isCovered && <Cover />}
    </Room>
  );
  const isHeard = () => screen.queryByText('Page', { includeHiddenElements: false }) !== null;
  const { rerender } = render(room(false));
  expect(isHeard()).toBe(true);
  rerender(room(true));
  expect(isHeard()).toBe(false);
  act(() => screen.queryByText('Close')?.props.onPress());
  rerender(room(false));
  act(() => jest.advanceTimersByTime(1000));
  expect(isHeard()).toBe(true);
});
