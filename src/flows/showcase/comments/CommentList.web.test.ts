import { act, createElement, type ReactNode } from 'react';
import { CommentList } from './CommentList';

jest.mock('react-native-reanimated', () => ({ useReducedMotion: () => true }));
jest.mock('./CommentRow', () => ({}));

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a comment list that is scrolled up stays so when its height changes, until the viewer scrolls back down', async () => {
  const page = document.body.appendChild(document.createElement('div'));
  const tell = jest.fn();
  const list = createElement(CommentList, {
    data: [],
    hasMore: false,
    isLoading: true,
    onLoadMore: () => {},
    onScrolledUpStateChanged: tell,
    storeSellerId: undefined,
  });
  await act(async () => createRoot(page).render(list));
  const view = page.firstElementChild as HTMLElement;
  const scroll = (scrollTop: number, height: number) => {
    Object.defineProperties(view, {
      scrollTop: { value: scrollTop, configurable: true },
      clientHeight: { value: Math.round(height), configurable: true },
      getBoundingClientRect: { value: () => ({ height }), configurable: true },
    });
    act(() => void view.dispatchEvent(new Event('scroll')));
  };
  scroll(-135, 180);
  scroll(-65, 250);
  // The card below the list opens and closes gradually.
  for (const closed of [0.1, 0.9, 0.995, 1]) scroll(-135 + Math.round(70 * closed), 180 + 70 * closed);
  expect(tell.mock.calls).toEqual([[true]]);
  scroll(-60, 250);
  expect(tell.mock.calls).toEqual([[true], [false]]);
});
