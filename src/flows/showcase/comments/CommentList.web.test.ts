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
  const scroll = (scrollTop: number, clientHeight: number) => {
    Object.defineProperties(view, {
      scrollTop: { value: scrollTop, configurable: true },
      clientHeight: { value: clientHeight, configurable: true },
    });
    act(() => void view.dispatchEvent(new Event('scroll')));
  };
  scroll(-130, 180);
  // The card below the list closes gradually, and the browser reports its last step twice.
  scroll(-63, 247);
  scroll(-61, 250);
  scroll(-61, 250);
  scroll(-70, 250);
  expect(tell.mock.calls).toEqual([[true]]);
  scroll(-25, 250);
  expect(tell.mock.calls).toEqual([[true], [false]]);
  // A much taller window shows the newest comment again.
  scroll(-130, 180);
  scroll(0, 400);
  expect(tell.mock.calls).toEqual([[true], [false], [true], [false]]);
});
