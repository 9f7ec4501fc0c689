import { useState } from 'react';

interface NumberTextOptions {
  value: number | null | undefined;
  onChange: ((value: number | undefined) => void) | undefined;
  /** What stays of a typed text. */
  normalize: (text: string) => string;
  read: (text: string) => number | undefined;
  write: (value: number) => string;
}

/** The text of a field that stands for a number. What a person has typed stays, until the number is taken away. */
export const useNumberText = ({ value, onChange, normalize, read, write }: NumberTextOptions) => {
  const [typed, setTyped] = useState<string>();
  const [lastValue, setLastValue] = useState(value);
  const isEmpty = value === undefined || value === null;
  if (value !== lastValue) {
    setLastValue(value);
    // A lone dot is no number yet, but ".50" begins with one.
    if (isEmpty && (!typed || read(typed) !== undefined)) setTyped(undefined);
  }
  return {
    value: typed ?? (isEmpty ? '' : write(value)),
    onChangeText: (text: string) => {
      const next = normalize(text);
      setTyped(next);
      onChange?.(next ? read(next) : undefined);
    },
    /** "7." and "007" become "7" once the field is left, and a lone dot goes. */
    tidy: () => {
      if (!typed) return;
      const number = read(typed);
      setTyped(number === undefined ? undefined : write(number));
    },
  };
};
