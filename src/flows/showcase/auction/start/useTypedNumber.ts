import { useState } from 'react';

interface TypedNumberOptions<Value> {
  value: Value;
  /** A text without a number stands for the value from before. */
  read: (text: string, before: Value) => Value;
  onChange: (value: Value) => void;
}

/** Each key counts at once, since a phone may tell late that a field was left. The text stays as typed until then. */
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
