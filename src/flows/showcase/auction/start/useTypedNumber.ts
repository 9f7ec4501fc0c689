import { useState } from 'react';

interface TypedNumberOptions<Value> {
  value: Value;
  /** Returns the number in the text, or `before` if there is none. */
  read: (text: string, before: Value) => Value;
  onChange: (value: Value) => void;
}

/** Reports each keystroke immediately, as phones may send the blur event late. Until then, the text stays as typed. */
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
