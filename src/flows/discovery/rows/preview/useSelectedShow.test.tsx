import { act, renderHook } from '@testing-library/react-native';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useSelectedShow } from './useSelectedShow';

const [kiln, plants, bears, cards] = ['kiln', 'plants', 'bears', 'cards'].map((id) =>
  CurrentShow.LiveShow.create({ id } as LiveStream),
) as [CurrentShow, CurrentShow, CurrentShow, CurrentShow];

test.each<[string, 1 | -1, CurrentShow]>([
  ['next', 1, plants],
  ['previous', -1, cards],
])('from an ended show with an open receipt, the %s show skips none of the row', (_, distance, expected) => {
  const { result, rerender } = renderHook(useSelectedShow, { initialProps: [kiln, plants, bears, cards] });
  act(() => result.current.setPaying(true));
  rerender([plants, bears, cards]);
  expect(result.current.selected).toBe(kiln);
  expect(result.current.neighbours[distance > 0 ? 1 : 0]).toBe(expected);
  act(() => void result.current.step(distance));
  expect(result.current.selected).toBe(expected);
});
