import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { ImageCarousel } from './ImageCarousel';

test('after a rotation, the same picture is in view', () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const { rerender } = render(<ImageCarousel images={['a', 'b', 'c', 'd']} width={768} />);
  const row = () => screen.UNSAFE_getByType(FlatList);
  fireEvent.scroll(row(), { nativeEvent: { contentOffset: { x: 3 * 768, y: 0 } } });
  rerender(<ImageCarousel images={['a', 'b', 'c', 'd']} width={1024} />);
  fireEvent(row(), 'contentSizeChange', 4 * 1024, 303);
  expect(scroll).toHaveBeenLastCalledWith({ offset: 3 * 1024, animated: false });
});
