import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { mockPaginationState } from '@/services/paging/mockPaginationState';
import type { PaginationState } from '@/services/paging/PaginationState';
import { ColumnPrefixCell } from './ColumnPrefixCell';
import { ColumnScrollPagination, type ColumnScrollPaginationHandle } from './ColumnScrollPagination';

type Item = { id: string };
type Page = Item[] | 'fail';

const page = (...ids: string[]): Page => ids.map((id) => ({ id }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const AddCell = ({ size }: { size: number }) => <Text>add {size}</Text>;
const prefixes = [new ColumnPrefixCell(AddCell)];

/** A pagination that loads the given pages one by one. "fail" stands for a page that can't be loaded. */
const usePages = (pages: Page[], onLoad: () => void) => {
  const [loaded, setLoaded] = useState(1);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const [error, setError] = useState<string>();
  const data = pages.slice(0, loaded).flatMap((page) => (page === 'fail' ? [] : page));
  return mockPaginationState(data, {
    isLoadingMore,
    error,
    hasMore: loaded < pages.length,
    loadMore: async () => {
      onLoad();
      setIsLoadingMore(true);
      await null;
      if (pages[loaded] === 'fail') setError('no answer');
      else setLoaded(loaded + 1);
      setIsLoadingMore(false);
    },
  });
};

const Grid = ({
  pages,
  onLoad = () => {},
  ...props
}: Partial<React.ComponentProps<typeof ColumnScrollPagination<Item>>> & {
  pages: Page[];
  onLoad?: () => void;
}) => (
  <ColumnScrollPagination<Item>
    pagination={usePages(pages, onLoad)}
    numColumns={3}
    mapData={(item) => (item.id.startsWith('gone') ? null : item)}
    render={({ id }, size) => (
      <Text>
        {id} {size}
      </Text>
    )}
    renderScrollComponent={null}
    noDataComponent={<Text>Nothing here yet</Text>}
    {...props}
  />
);

const layOut = (width: number) =>
  fireEvent(screen.UNSAFE_getAllByType(View)[0] ?? screen.root, 'layout', {
    nativeEvent: { layout: { width, height: 600 } },
  });
const growTo = (height: number) =>
  fireEvent(screen.UNSAFE_getByType(FlatList), 'contentSizeChange', 375, height);
const reachEnd = () => fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached', { distanceFromEnd: 0 });
const settle = async (ms = 1000) => {
  for (let step = 0; step < 10; step++) await act(() => jest.advanceTimersByTimeAsync(ms / 10));
};

test('the cells share the width equally, and the prefix cells come first', () => {
  render(
    <Grid
      pages={[page('a', 'b', 'c')]}
      prefixes={prefixes}
      contentContainerStyle={{ padding: '10' as never }}
    />,
  );
  expect(screen.queryByText(/add/)).toBeNull();
  layOut(375);
  expect(screen.getAllByText(/111/).map((text) => text.props.children)).toEqual([
    ['add ', 111],
    ['a', ' ', 111],
    ['b', ' ', 111],
    ['c', ' ', 111],
  ]);
  const margins = screen
    .UNSAFE_getAllByType(View)
    .map(({ props }) => StyleSheet.flatten(props.style)?.marginLeft);
  expect(margins.filter((margin) => margin !== undefined)).toEqual([0, 10, 10, 0]);
});

test('a list keeps its scroll position after another page has covered it, even if the phone was rotated meanwhile', () => {
  const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(() => {});
  const draw = (numColumns: number) => (
    <Grid pages={[page('a', 'b')]} numColumns={numColumns} getHeight={(size) => size + 27} />
  );
  const places = () => scrollTo.mock.calls.splice(0).map(([{ offset }]) => offset);
  render(draw(3));
  layOut(390);
  growTo(3000);
  const scroll = (y: number, height: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
      nativeEvent: { contentOffset: { y }, contentSize: { height }, layoutMeasurement: { height: 600 } },
    });
  scroll(1520, 3000);
  // In a browser, a covered list has no size and can't scroll.
  layOut(0);
  growTo(0);
  expect(screen.getByText(/^a/)).toBeTruthy();
  screen.rerender(draw(4));
  growTo(0);
  places();
  growTo(2340);
  // The 31st entry is the first in view. It starts row 10 with three columns, and is in row 7 with four (from 0).
  expect(places()).toEqual([7 * 117]);
  // The list isn't laid out for the new width yet: it is too short, and stops above that offset.
  scroll(540, 1140);
  growTo(2340);
  expect(places()).toEqual([7 * 117]);
  screen.rerender(draw(3));
  places();
  growTo(3000);
  expect(places()).toEqual([1520]);
  growTo(3150);
  expect(places()).toEqual([]);
  // Browsers round the scroll offset.
  scroll(1519.6, 3150);
  screen.rerender(draw(4));
  screen.rerender(draw(3));
  expect(places().at(-1)).toBe(1520);
  scroll(1519, 3150);
  screen.rerender(draw(4));
  screen.rerender(draw(3));
  expect(places().at(-1)).toBe(1519);
  screen.rerender(draw(4));
  scroll(7 * 117 + 39, 2340);
  screen.rerender(draw(3));
  screen.rerender(draw(4));
  expect(places().at(-1)).toBe(7 * 117 + 39);
  scrollTo.mockRestore();
});

test('the list keeps loading pages until one has visible items', async () => {
  const onLoad = jest.fn();
  render(
    <Grid pages={[page('gone1'), page('gone2'), page('gone3'), page('a'), page('b')]} onLoad={onLoad} />,
  );
  layOut(375);
  await settle(100);
  expect(screen.getByText(/^a/)).toBeTruthy();
  expect(onLoad).toHaveBeenCalledTimes(3);
  growTo(120);
  await settle();
  expect(onLoad).toHaveBeenCalledTimes(3);
});

test('a failed page stops the loading until the user later reaches the end again', async () => {
  const onLoad = jest.fn();
  render(<Grid pages={[page('a'), 'fail', page('b')]} onLoad={onLoad} />);
  layOut(375);
  reachEnd();
  await settle();
  reachEnd();
  await settle();
  expect(onLoad).toHaveBeenCalledTimes(1);
  await settle(3000);
  reachEnd();
  await settle();
  expect(onLoad).toHaveBeenCalledTimes(2);
});

test('without `autoGrow`, a page without visible items does not load the next one', async () => {
  const onLoad = jest.fn();
  render(<Grid pages={[page('gone'), page('gone2'), page('a')]} onLoad={onLoad} autoGrow={false} />);
  layOut(375);
  await settle();
  expect(onLoad).not.toHaveBeenCalled();
  expect(screen.getByText('Nothing here yet')).toBeTruthy();
});

test('a list that fails to load shows "Retry" below its header and prefix cells until it loads again', async () => {
  const [loadMore, reset] = [jest.fn(), jest.fn()];
  const draw = (data: Item[], state: Partial<PaginationState<Item>>) => (
    <Grid
      pages={[]}
      pagination={mockPaginationState(data, { ...state, loadMore, reset })}
      prefixes={prefixes}
      HeaderComponent={<Text>Pick one</Text>}
    />
  );
  render(draw([], { error: 'no answer', hasMore: true }));
  layOut(375);
  reachEnd();
  expect(loadMore).not.toHaveBeenCalled();
  expect([screen.getByText('Pick one'), screen.getByText(/^add/)]).toHaveLength(2);
  const retry = () => act(async () => fireEvent.press(screen.getByText('Retry')));
  await retry();
  expect(reset).toHaveBeenCalledTimes(1);

  screen.rerender(draw([], { isInitializing: true }));
  expect([screen.queryByText('Retry'), screen.getByLabelText('Loading')]).toEqual([null, expect.anything()]);

  screen.rerender(draw([{ id: 'a' }], { error: 'no answer', hasMore: true }));
  await retry();
  expect([loadMore.mock.calls.length, reset.mock.calls.length]).toEqual([1, 1]);
  expect(screen.getByText(/^a /)).toBeTruthy();
});

test('a new item comes first until the data changes', async () => {
  const list = createRef<ColumnScrollPaginationHandle<Item>>();
  const ids = () => list.current?.getData().map(({ id }) => id);
  render(<Grid ref={list} pages={[page('a'), page('b')]} prefixes={prefixes} />);
  layOut(375);
  act(() => list.current?.reload({ id: 'new' }));
  layOut(390);
  expect(ids()).toEqual(['new', 'a']);
  reachEnd();
  await settle();
  expect(ids()).toEqual(['a', 'b']);
});
