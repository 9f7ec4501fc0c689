import { act, render, screen } from '@testing-library/react-native';
import { FullScreenCountdownView } from './FullScreenCountdownView';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

test('the show starts once, a second after the countdown reaches GO', async () => {
  const start = jest.fn();
  render(<FullScreenCountdownView show onComplete={start} />);
  for (const figure of ['5', '4', '3', '2', '1', 'GO']) {
    expect(screen.getByText(figure)).toBeTruthy();
    expect(start).not.toHaveBeenCalled();
    await wait(1000);
  }
  await wait(2000);
  expect(start).toHaveBeenCalledTimes(1);
});

test('a host who leaves during the countdown does not start the show', async () => {
  const start = jest.fn();
  const { unmount } = render(<FullScreenCountdownView show onComplete={start} />);
  await wait(5500);
  unmount();
  await wait(5000);
  expect(start).not.toHaveBeenCalled();
});
