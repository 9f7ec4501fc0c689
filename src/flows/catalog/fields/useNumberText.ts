import { useState } from 'react';

interface NumberTextOptions {
  value: number | null | undefined;
  onChange: ((value: number | undefined) => void) | undefined;
  /** Removes from a typed text what can't belong to a number. */
  normalize: (text: string) => string;
  read: (text: string) => number | undefined;
  write: (value: number) => string;
}

/** Text state for a number field. The text stays as the user typed it until `tidy` is called or `value` is cleared. */
export const useNumberText = ({ value, onChange, normalize, read, write }: NumberTextOptions) => {
  const [typed, setTyped] = useState<string>();
  const [lastValue, setLastValue] = useState(value);
  const isEmpty = value === undefined || value === null;
  if (value !== lastValue) {
    setLastValue(value);
    // Keep a lone dot: it isn't a number yet, but the user may be typing ".50".
    if (isEmpty && (!typed || read(typed) !== undefined)) setTyped(undefined);
  }
  return {
    value: typed ?? (isEmpty ? '' : write(value)),
    onChangeText: (text: string) => {
      const next = normalize(text);
      setTyped(next);
      onChange?.(next ? read(next) : undefined);
    },
    /** Call on blur: "7." and "007" become "7", and a lone dot is removed. */
    tidy: () => {
      if (!typed) return;
      const number = read(typed);
      setTyped(number === undefined ? undefined : write(number));
    },
  };
};
