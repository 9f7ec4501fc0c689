import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

let awaited: string | undefined;

/** A category's own page closes with the press on a chip: the same chip of the page beneath carries the focus on. */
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
