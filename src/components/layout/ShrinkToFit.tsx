import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ShrinkToFitProps {
  /** The corner in which the content stays when it is scaled down. */
  towards?: 'right top' | 'left bottom';
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Scales its content down if it is higher than the box. */
export const ShrinkToFit = ({ towards = 'right top', style, children }: ShrinkToFitProps) => {
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);
  const scale = room > 0 && needed > room ? room / needed : 1;
  return (
    <View
      pointerEvents="box-none"
      style={[towards === 'left bottom' && styles.low, style]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      <View
        pointerEvents="box-none"
        style={{ transform: [{ scale }], transformOrigin: towards }}
        onLayout={({ nativeEvent }) => setNeeded(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ low: { justifyContent: 'flex-end' } });
