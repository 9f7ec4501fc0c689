import { act, renderHook } from '@testing-library/react-native';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useSelectedShow } from './useSelectedShow';

const [kiln, plants, bears, cards] = ['kiln', 'plants', 'bears', 'cards'].map((id) =>
  CurrentShow.LiveShow.create({ id } as LiveStream),
) as [CurrentShow, CurrentShow, CurrentShow, CurrentShow];

test.each<[string, 1 | -1, CurrentShow[], CurrentShow]>([
  ['next', 1, [plants, bears, cards], plants],
  ['previous', -1, [plants, bears, cards], cards],
  ['only other', 1, [plants], plants],
])('an arrow beside the receipt of an ended show leads to the %s show', (_, distance, rest, expected) => {
  const { result, rerender } = renderHook(useSelectedShow, { initialProps: [kiln, ...rest] });
  act(() => result.current.setPaying(true));
  rerender(rest);
  expect(result.current.selected).toBe(kiln);
  expect(result.current.neighbours[distance > 0 ? 1 : 0]).toBe(expected);
  act(() => void result.current.step(distance));
  expect(result.current.selected).toBe(expected);
});
