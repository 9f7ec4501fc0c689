import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useParentLayout } from '@/components/layout/useParentLayout';

/** Returns the width of the `LayoutMeasurer` around the caller. If there is none, `onLayout` measures the caller. */
export const useContainerWidth = (givenWidth = 0) => {
  const parent = useParentLayout();
  const [measured, setMeasured] = useState<number>();
  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setMeasured(nativeEvent.layout.width),
    [],
  );
  return { width: parent?.width || (measured ?? givenWidth), onLayout };
};
