import { useLayoutEffect, useRef } from 'react';
import type { useMaskedCaret as Native } from './useMaskedCaret';

const countDigits = (text: string) => text.replace(/\D/g, '').length;

/** A browser puts the caret at the end of a text that isn't quite what was typed; this one puts it back. */
export const useMaskedCaret: typeof Native = (shown) => {
  const edit = useRef<{ field: HTMLInputElement; digitsBefore: number }>(undefined);
  useLayoutEffect(() => {
    if (!edit.current) return;
    const { field, digitsBefore } = edit.current;
    edit.current = undefined;
    let position = 0;
    while (countDigits(shown.slice(0, position)) < digitsBefore && position < shown.length) position++;
    field.setSelectionRange(position, position);
  }, [shown]);
  return {
    onChange: ({ nativeEvent }) => {
      const field: unknown = nativeEvent.target;
      if (!(field instanceof HTMLInputElement)) return;
      const caret = field.selectionStart ?? field.value.length;
      edit.current =
        caret < field.value.length
          ? { field, digitsBefore: countDigits(field.value.slice(0, caret)) }
          : undefined;
    },
  };
};
