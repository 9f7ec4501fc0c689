import { useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import type * as Native from './useGrowingField';

/** Sets the height of a multiline field to that of its text, because browsers would scroll a long text instead. */
export const useGrowingField: typeof Native.useGrowingField = (text) => {
  const field = useRef<TextInput>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text has another height
  useLayoutEffect(() => {
    const area = field.current as unknown as HTMLTextAreaElement | null;
    // While another page covers the field, its content has no height. Keep the last one.
    if (!area?.scrollHeight) return;
    // With the height "auto", the page would be shorter for a moment, and the browser would scroll it. The margin
    // prevents that.
    const { marginBottom } = area.style;
    area.style.marginBottom = `${area.offsetHeight}px`;
    area.style.height = 'auto';
    area.style.height = `${area.scrollHeight}px`;
    area.style.marginBottom = marginBottom;
  }, [text]);
  return field;
};
