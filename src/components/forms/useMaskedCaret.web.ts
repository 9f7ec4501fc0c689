import { useLayoutEffect, useRef } from 'react';
import type { useMaskedCaret as Native } from './useMaskedCaret';

const countDigits = (text: string) => text.replace(/\D/g, '').length;

/** If the mask changes the typed text, browsers move the caret to the end. This restores its position. */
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
