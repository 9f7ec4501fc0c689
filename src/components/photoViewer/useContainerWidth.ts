import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useParentLayout } from '@/components/layout/useParentLayout';

/** The enclosing measurer's width, else the caller's own as it was laid out. */
export const useContainerWidth = (givenWidth = 0) => {
  const parent = useParentLayout();
  const [measured, setMeasured] = useState<number>();
  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setMeasured(nativeEvent.layout.width),
    [],
  );
  return { width: parent?.width || (measured ?? givenWidth), onLayout };
};
