import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SwitchControl } from '@/components/switches/SwitchControl';
import { numValOrDefault } from '@/domain/auction/numbers';
import { AuctionNumberSpinner } from './AuctionNumberSpinner';

interface AuctionOptionsProps {
  hasTimer: boolean;
  onTimerChange: (hasTimer: boolean) => void;
  durationSeconds: number;
  onDurationChange: (seconds: number) => void;
}

/** Options for a timer that ends the auction. */
export const AuctionOptions = ({
  hasTimer,
  onTimerChange,
  durationSeconds,
  onDurationChange,
}: AuctionOptionsProps) => {
  const [width, setWidth] = useState(0);
  return (
    <View style={styles.options}>
      <View style={styles.row}>
        <Typography.Text bold size={16}>
          Add Timer
        </Typography.Text>
        <SwitchControl aria-label="Add Timer" rounded on={hasTimer} onChange={onTimerChange} />
      </View>
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.row, { opacity: hasTimer ? 1 : 0.5 }]}
      >
        <Typography.Text bold size={16}>
          Starting Time{' '}
          <Typography.Text size={14} regular color={Colors.Gray2}>
            (Seconds)
          </Typography.Text>
        </Typography.Text>
        <AuctionNumberSpinner
          label="Starting Time"
          value={numValOrDefault(durationSeconds, 60, (seconds) => seconds > 0)}
          min={10}
          step={10}
          expandOnFocus
          maxWidth={width}
          disabled={!hasTimer}
          onChange={onDurationChange}
          style={styles.spinner}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  options: { gap: 12 },
  row: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  spinner: { position: 'absolute', right: 0 },
});
