import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { RowContainer } from '@/components/layout/RowContainer';
import { usePersistFn } from '@/services/async/usePersistFn';

interface UnfoldingRowProps {
  /** Called with the change in height before it is painted, so that the page can scroll along and nothing jumps. */
  onGrow?: (by: number) => void;
  children: ReactNode;
}

/** A row that can appear and disappear while the rows around it are in use. */
export const UnfoldingRow = ({ onGrow, children }: UnfoldingRowProps) => {
  const [contentHeight, setContentHeight] = useState(0);
  const height = children ? contentHeight : 0;
  // Undefined for a row that is shown from the start: its first measurement doesn't count as growth.
  const last = useRef(children ? undefined : 0);
  const notify = usePersistFn((by: number) => onGrow?.(by));
  useLayoutEffect(() => {
    if (last.current !== undefined && height !== last.current) notify(height - last.current);
    if (last.current !== undefined || height) last.current = height;
  }, [height, notify]);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // While another page covers this one, everything measures 0.
    if (nativeEvent.layout.height) setContentHeight(nativeEvent.layout.height);
  };
  return (
    <Animated.View style={[styles.window, !onGrow && GLIDE, { height }]}>
      <View style={styles.row} onLayout={measure}>
        {children && <RowContainer>{children}</RowContainer>}
      </View>
    </Animated.View>
  );
};

const GLIDE = { transitionProperty: 'height', transitionDuration: 180 } as const;
const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { position: 'absolute', top: 0, left: 0, right: 0 },
});
