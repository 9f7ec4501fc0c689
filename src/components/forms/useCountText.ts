import { useState } from 'react';
import { joinThousands } from '@/domain/basics/joinThousands';
import { readAmount } from '@/domain/basics/readAmount';

interface CountTextOptions {
  current: number;
  min: number;
  max: number;
  /** Gets 0 for a field without a number, also below `min`: so one can type anew. */
  onChange: (value: number) => void;
}

/** The text of a field for a whole number. What is typed stays until the field is left: "5.", cut to "5", would become 500. */
export const useCountText = ({ current, min, max, onChange }: CountTextOptions) => {
  const [typed, setTyped] = useState<{ text: string; count: number }>();
  const [lastCurrent, setLastCurrent] = useState(current);
  if (current !== lastCurrent) {
    setLastCurrent(current);
    if (typed?.count !== current) setTyped(undefined);
  }
  return {
    // An owner may follow a moment later: the number before, written back meanwhile, would move the caret.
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
