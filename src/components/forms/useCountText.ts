import { useState } from 'react';
import { joinThousands } from '@/domain/basics/joinThousands';
import { readAmount } from '@/domain/basics/readAmount';

interface CountTextOptions {
  current: number;
  min: number;
  max: number;
  /** Called with 0 for an empty field, even if `min` is higher, so that the user can type another number. */
  onChange: (value: number) => void;
}

/**
 * The text of a field for a whole number. It stays as typed until the field loses the focus: if "5." immediately became
 * "5", a user who types "5.00" would get 500.
 */
export const useCountText = ({ current, min, max, onChange }: CountTextOptions) => {
  const [typed, setTyped] = useState<{ text: string; count: number }>();
  const [lastCurrent, setLastCurrent] = useState(current);
  if (current !== lastCurrent) {
    setLastCurrent(current);
    if (typed?.count !== current) setTyped(undefined);
  }
  return {
    // `current` may change a moment after `onChange`. Showing the old number meanwhile would move the caret.
    value: typed?.text ?? String(current),
    onChangeText: (written: string) => {
      const text = joinThousands(written);
      const number = Math.trunc(readAmount(text));
      const count = Number.isNaN(number) ? 0 : Math.min(max, Math.max(min, number));
      setTyped(number > max ? undefined : { text, count });
      onChange(count);
    },
    onBlur: () => setTyped(undefined),
  };
};
