import { fireEvent, render, screen } from '@testing-library/react-native';
import { InfiniteListFooter } from './InfiniteListFooter';

const status = {
  error: undefined,
  isLoading: false,
  isRefreshing: false,
  hasMore: true,
  loadedDataLength: 12,
};
const spinner = () => screen.queryByLabelText('Loading');

test.each<[object, string | null]>([
  [{ error: new Error(), isLoading: true }, 'Oops! Something went wrong!'],
  [{ isLoading: true }, 'spinner'],
  [{ isLoading: true, isRefreshing: true }, null],
  [{ isLoading: true, isRefreshing: true, hasMore: false }, 'No more data.'],
  [{ hasMore: false, loadedDataLength: 0 }, 'No data.'],
  [{ hasMore: false }, 'No more data.'],
  [{}, null],
])('the footer of a list with %j shows %s', (changes, shown) => {
  render(<InfiniteListFooter status={{ ...status, ...changes }} />);
  if (shown === null) expect(screen.toJSON()).toBeNull();
  else if (shown === 'spinner') expect(spinner()).toBeOnTheScreen();
  else expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('a list that failed to load can be retried', () => {
  const onRecoverFromError = jest.fn();
  render(
    <InfiniteListFooter status={{ ...status, error: 'away' }} onRecoverFromError={onRecoverFromError} />,
  );
  fireEvent.press(screen.getByText('Retry'));
  expect(onRecoverFromError).toHaveBeenCalledTimes(1);
});
