import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

let awaited: string | undefined;

/** Moves the focus to the same chip on the page beneath: pressing a chip closes a category's own page. */
export const handFocusToChip = (label: string) => {
  awaited = label;
};

export const useChipFocus = (label: string) => {
  const ref = useRef<View>(null);
  const isPageFocused = useIsFocused();
  useEffect(() => {
    if (!isPageFocused || awaited !== label) return;
    awaited = undefined;
    ref.current?.focus();
  }, [isPageFocused, label]);
  return ref;
};
