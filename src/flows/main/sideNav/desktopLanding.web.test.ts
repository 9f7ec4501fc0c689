import { TabActions } from '@react-navigation/native';
import { act, createElement, type ReactNode } from 'react';
import { setInitialPath } from '@/services/linking/initialUrlState';
import { useDesktopLanding } from './useDesktopLanding';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void; unmount(): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.useFakeTimers();

let mockIsDesktop = true;
jest.mock('@/components/layout/isDesktopBrowser', () => ({ isDesktopBrowser: () => mockIsDesktop }));

type TabBar = Parameters<typeof useDesktopLanding>[0];
const Column = (bar: TabBar) => {
  useDesktopLanding(bar);
  return null;
};

const [feed, shop] = [
  { key: 'f', name: 'videoFeeds' },
  { key: 's', name: 'shop', params: { categoryUrlCode: 'toys' } },
];
let visits = 0;
const opened = ({ path = '/', agent = 'Browser', isDesktop = true, index = 0, routes = [feed, shop] }) => {
  mockIsDesktop = isDesktop;
  setInitialPath(path);
  jest.spyOn(navigator, 'userAgent', 'get').mockReturnValue(agent);
  const dispatch = jest.fn();
  visits += 1;
  const state = { key: `tabs-${visits}`, index, routes };
  const bar = { state, navigation: { dispatch } } as unknown as TabBar;
  const root = createRoot(document.createElement('div'));
  const drawColumn = () => act(() => root.render(createElement(Column, bar)));
  drawColumn();
  jest.advanceTimersByTime(299);
  expect(dispatch).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  // The window is narrowed and grows again.
  act(() => root.render(null));
  drawColumn();
  jest.advanceTimersByTime(300);
  return dispatch.mock.calls;
};

test('a desktop browser that opens the root URL jumps to the shop tab, but only once', () =>
  expect(opened({})).toEqual([[TabActions.jumpTo('shop', { categoryUrlCode: 'toys' })]]));

test.each([
  { path: '/?c=link' },
  { path: '/discovery' },
  { agent: 'SearchBOT/2.0' },
  { isDesktop: false },
  { index: 1 },
  { routes: [feed] },
])('the app stays on its current tab with %j', (visit) => expect(opened(visit)).toEqual([]));
