import { useContext, useRef, useState } from 'react';
import { type ScrollView as List, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ScrollViewInSheet } from '@/components/sheets/ScrollViewInSheet';
import { SheetDragContext } from '@/components/sheets/SheetDragContext';

interface WheelPickerProps {
  /** The numbers from 0 to `count - 1` can be chosen. */
  count: number;
  value: number;
  onChange: (value: number) => void;
  unit: string;
  label: string;
  /** For tight layouts: the first and the last visible row take up no space. */
  isLow?: boolean;
}

const ROW = 36;
/** Rows in sight above and below the chosen one. */
const AROUND = 2;

/** A scrollable wheel of numbers. The one in the middle is selected. */
export const WheelPicker = ({ count, value, onChange, unit, label, isLow }: WheelPickerProps) => {
  const list = useRef<List>(null);
  const [start] = useState({ x: 0, y: value * ROW });
  const isInSheet = useContext(SheetDragContext) !== null;
  const Wheel = isInSheet ? ScrollViewInSheet : ScrollView;
  const turnTo = (number: number) => list.current?.scrollTo({ y: number * ROW, animated: true });
  const blank = (key: string) => <View key={key} style={styles.row} />;
  return (
    <View
      role="spinbutton"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={count - 1}
      aria-valuenow={value}
      aria-valuetext={`${value} ${unit}`}
      style={[styles.wheel, isLow && styles.low]}
    >
      <View style={styles.band} />
      <Wheel
        ref={list}
        contentOffset={start}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        // Browsers ignore `snapToInterval`; with this, they snap to rows.
        pagingEnabled={Platform.OS === 'web'}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          const number = Math.min(Math.max(Math.round(nativeEvent.contentOffset.y / ROW), 0), count - 1);
          if (number !== value) onChange(number);
        }}
      >
        {['a', 'b'].map(blank)}
        {[...Array(count).keys()].map((number) => (
          <Typography.Text
            key={number}
            semiBold={number === value}
            align="center"
            lineHeight={ROW}
            size={16}
            color={number === value ? Colors.Black : Colors.Gray3}
            onPress={() => turnTo(number)}
            style={styles.row}
          >
            {`${number} ${unit}`}
          </Typography.Text>
        ))}
        {['c', 'd'].map(blank)}
      </Wheel>
    </View>
  );
};

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW * (2 * AROUND + 1) },
  low: { marginVertical: -ROW },
  row: { height: ROW },
  band: {
    position: 'absolute',
    top: ROW * AROUND,
    left: 4,
    right: 4,
    height: ROW,
    borderRadius: 10,
    backgroundColor: 'rgba(118, 118, 128, 0.12)',
  },
});
