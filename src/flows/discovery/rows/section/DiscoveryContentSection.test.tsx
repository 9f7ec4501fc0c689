import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { DiscoveryContentSection } from './DiscoveryContentSection';

type Props = Partial<Parameters<typeof DiscoveryContentSection<string>>[0]>;
const draw = (props: Props) => {
  const section = (changes: Props = {}) => (
    <DiscoveryContentSection
      title="Shows"
      items={undefined}
      itemSize={100}
      itemsEqual={(before, after) => before === after}
      renderItem={(item) => <Text>{item}</Text>}
      {...props}
      {...changes}
    />
  );
  const { rerender } = render(section());
  return (changes: Props) => rerender(section(changes));
};

test.each<[string, Props, shown: string[]]>([
  ['an empty row shows a default message', { items: [] }, ['Shows', "There's nothing here right now"]],
  [
    'an empty row can show its own message',
    { items: [], emptyMessage: 'Come back soon' },
    ['Shows', 'Come back soon'],
  ],
  ['an empty row can be hidden', { items: [], emptyMessage: null }, []],
  [
    'a loading row shows its title and its loader',
    { emptyMessage: null, ContentLoader: () => <Text>grey</Text> },
    ['Shows', 'grey'],
  ],
  ['a row shows its items in order', { items: ['a', 'b'] }, ['Shows', 'a', 'b']],
])('%s', (_, props, shown) => {
  draw(props);
  expect(screen.queryAllByText(/./).map((text) => text.props.children)).toEqual(shown);
});

const scrollTo = (x: number) =>
  fireEvent(screen.UNSAFE_getByType(FlatList), 'scroll', {
    nativeEvent: {
      contentOffset: { x, y: 0 },
      contentSize: { width: 1000, height: 100 },
      layoutMeasurement: { width: 300, height: 100 },
    },
  });

test('a row reports its focused item, and requests more items once each time its end is reached', () => {
  const onFocusedIndexChange = jest.fn();
  const onLoadMore = jest.fn();
  const items = Array.from({ length: 10 }, (_, index) => String(index));
  draw({ items, onFocusedIndexChange, onLoadMore });
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent(screen.UNSAFE_getByType(FlatList), 'contentSizeChange', 1000, 100);
  for (const x of [240, 250, 251, 300, 700, 700, 500, 700]) scrollTo(x);
  expect(onFocusedIndexChange.mock.calls.flat()).toEqual([2, 3, 7, 5, 7]);
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});

test('a failed page is requested again when the user scrolls, not when the loading tile disappears', () => {
  const onLoadMore = jest.fn();
  draw({ items: ['a', 'b'], onLoadMore });
  const grow = (width: number) =>
    fireEvent(screen.UNSAFE_getByType(FlatList), 'contentSizeChange', width, 100);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300 } } });
  grow(1000);
  scrollTo(700);
  for (const width of [1100, 1000, 1100, 1000]) grow(width);
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  for (const x of [600, 700]) scrollTo(x);
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});

test('a refreshed row renders only the items that have changed', () => {
  const renderItem = jest.fn((item: string) => <Text>{item}</Text>);
  const change = draw({ items: ['a', 'b'], renderItem });
  change({ items: ['a', 'c'] });
  expect(renderItem.mock.calls.map(([item]) => item)).toEqual(['a', 'b', 'c']);
  change({ items: ['a', 'c'], extraData: 'selected' });
  expect(renderItem).toHaveBeenCalledTimes(5);
});
