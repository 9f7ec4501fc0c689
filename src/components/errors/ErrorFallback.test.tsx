import { fireEvent, render, screen } from '@testing-library/react-native';
import { reloadApp } from '@/services/updates/reloadApp';
import { ErrorFallback } from './ErrorFallback';

jest.mock('@/services/updates/reloadApp', () => ({ reloadApp: jest.fn() }));

test('the first press on "Try again" resets the page, and the next one reloads the app', () => {
  const resetError = jest.fn();
  const tryAgain = () => {
    render(<ErrorFallback error={new Error('no such field')} eventId="4f2a" resetError={resetError} />);
    expect(screen.getByText('CrashId: 4f2a')).toBeOnTheScreen();
    expect(screen.getByText(/no such field/)).toBeOnTheScreen();
    fireEvent.press(screen.getByText('Try again'));
    screen.unmount();
  };
  tryAgain();
  expect(resetError).toHaveBeenCalledTimes(1);
  expect(reloadApp).not.toHaveBeenCalled();
  tryAgain();
  expect(resetError).toHaveBeenCalledTimes(1);
  expect(reloadApp).toHaveBeenCalledTimes(1);
});
