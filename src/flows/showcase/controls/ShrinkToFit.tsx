import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Draws its content smaller, towards the upper right corner, where that is higher than the box. */
export const ShrinkToFit = ({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) => {
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);
  const scale = room > 0 && needed > room ? room / needed : 1;
  return (
    <View
      pointerEvents="box-none"
      style={style}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      <View
        pointerEvents="box-none"
        style={[styles.content, { transform: [{ scale }] }]}
        onLayout={({ nativeEvent }) => setNeeded(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ content: { transformOrigin: 'right top' } });
