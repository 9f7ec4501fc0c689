import { createContext, type ReactNode, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';

interface LaidOutSize {
  width: number;
  height: number;
}

export const ParentLayoutContext = createContext<LaidOutSize | undefined>(undefined);

interface LayoutMeasurerProps extends Pick<ViewProps, 'style' | 'pointerEvents'> {
  /** True sizes the view by its content and style. By default it takes the free space of its parent. */
  noFlex?: boolean;
  children?: ReactNode;
}

/** Measures itself and provides its size to its descendants (`useParentLayout`): 0 by 0 until it is known. */
export const LayoutMeasurer = ({ noFlex, style, children, ...view }: LayoutMeasurerProps) => {
  const ref = useRef<View>(null);
  const [size, setSize] = useState<LaidOutSize>({ width: 0, height: 0 });
  const keepSize = useCallback(({ width, height }: LaidOutSize) => {
    // Browsers report 0 by 0 for a covered page. Passing that on would make lists lose their scroll position.
    if (!width && !height) return;
    setSize((last) => (last.width === width && last.height === height ? last : { width, height }));
  }, []);
  // Measure before the first frame is shown, so that nothing jumps into place.
  useLayoutEffect(() => {
    const { offsetWidth, offsetHeight } = ref.current ?? {};
    if (offsetWidth && offsetHeight) keepSize({ width: offsetWidth, height: offsetHeight });
  }, [keepSize]);
  return (
    <View
      {...view}
      ref={ref}
      style={[!noFlex && { flex: 1 }, style]}
      onLayout={({ nativeEvent }) => keepSize(nativeEvent.layout)}
    >
      <ParentLayoutContext.Provider value={size}>{children}</ParentLayoutContext.Provider>
    </View>
  );
};
