import { act, render } from '@testing-library/react-native';
import { NewPriceGuard } from './NewPriceGuard';

test('presses are blocked for a second after a new price appears, but not if the same price returns', () => {
  jest.useFakeTimers();
  const at = (total?: number) => (
    <NewPriceGuard fees={total === undefined ? undefined : ({ total } as never)} />
  );
  const { rerender, toJSON } = render(at());
  const takesPresses = (total?: number) => {
    rerender(at(total));
    return toJSON() === null;
  };
  const wait = () => act(() => jest.advanceTimersByTime(1000));
  wait();
  expect(takesPresses()).toBe(true);
  expect(takesPresses(20)).toBe(false);
  wait();
  expect([takesPresses(20), takesPresses(), takesPresses(20), takesPresses(25)]).toEqual([
    true,
    true,
    true,
    false,
  ]);
  jest.useRealTimers();
});
