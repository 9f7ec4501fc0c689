import { useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import type * as Native from './useGrowingField';

/** Browsers scroll a long text, unless its field is given the height of what it holds. */
export const useGrowingField: typeof Native.useGrowingField = (text) => {
  const field = useRef<TextInput>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text has another height
  useLayoutEffect(() => {
    const area = field.current as unknown as HTMLTextAreaElement | null;
    // Under another page it has no height, and keeps the one that it had.
    if (!area?.scrollHeight) return;
    area.style.height = 'auto';
    area.style.height = `${area.scrollHeight}px`;
  }, [text]);
  return field;
};
