import { act, createElement, createRef, type ReactNode } from 'react';
import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { CommentList } from './CommentList';
import type { CommentListHandle } from './CommentListProps';

jest.mock('react-native-reanimated', () => ({ useReducedMotion: () => true }));
jest.mock('./CommentRow', () => ({ CommentRow: () => null }));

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

test('a viewer who returns to the newest comment also sees one that arrives on the way, unless they stop there', async () => {
  const tell = jest.fn();
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  const ref = createRef<CommentListHandle>();
  const show = (...ids: string[]) =>
    act(async () =>
      root.render(
        createElement(CommentList, {
          ref,
          data: ids.map((id) => ({ id }) as CommentSnapshot),
          hasMore: false,
          isLoading: false,
          onLoadMore: () => {},
          onScrolledUpStateChanged: tell,
          storeSellerId: undefined,
        }),
      ),
    );
  await show('1');
  const view = page.firstElementChild as HTMLElement;
  const scroll = (scrollTop: number) => {
    view.scrollTop = scrollTop;
    act(() => void view.dispatchEvent(new Event('scroll')));
  };
  view.scrollTo = () => scroll(-200);
  scroll(-400);
  await show('2', '1');
  expect(view.scrollTop).toBe(-400);
  ref.current?.scrollToNewMessage();
  await new Promise(requestAnimationFrame);
  expect(view.scrollTop).toBe(-200);
  await show('3', '2', '1');
  expect(view.scrollTop).toBe(0);

  tell.mockClear();
  ref.current?.scrollToNewMessage();
  await new Promise(requestAnimationFrame);
  act(() => void view.dispatchEvent(new Event('touchstart', { bubbles: true })));
  expect(tell.mock.calls).toEqual([[true]]);
  await show('4', '3', '2', '1');
  expect(view.scrollTop).toBe(-200);
});
