import { useState } from 'react';

interface TypedNumberOptions<Value> {
  value: Value;
  /** Returns the number in the text, or `before` if there is none. */
  read: (text: string, before: Value) => Value;
  onChange: (value: Value) => void;
}

/** Reports each keystroke at once, because phones may send the blur event late. The text stays as typed until then. */
export const useTypedNumber = <Value>({ value, read, onChange }: TypedNumberOptions<Value>) => {
  const [typed, setTyped] = useState<{ text: string; before: Value }>();
  return {
    text: typed?.text,
    type: (text: string) => {
      const before = typed ? typed.before : value;
      setTyped({ text, before });
      onChange(read(text, before));
    },
    leave: () => setTyped(undefined),
  };
};
