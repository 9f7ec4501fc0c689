import type { PropsWithChildren } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { touches$ } from '@/services/async/userActivity$';
import { addBreadcrumb } from '@/services/errors/addBreadcrumb';

const onTouchStart = () => touches$.next();
const onTouchEnd = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
  addBreadcrumb({ category: 'touch', data: { x: Math.round(pageX), y: Math.round(pageY) } });

/** Adds the positions of the last touches to crash reports. */
export const TouchEventBoundary = ({ children }: PropsWithChildren) => (
  <View style={styles.all} onTouchStart={onTouchStart} onTouchEnd={onTouchEnd}>
    {children}
  </View>
);

const styles = StyleSheet.create({ all: { flex: 1 } });
