import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

/** The top of the text column. Empty, because no type of video has a text for it. */
export const AnyVideoHeader = ({ style }: { video: AnyVideo; style?: StyleProp<ViewStyle> }) => (
  <View pointerEvents="none" style={[styles.slot, style]} />
);

const styles = StyleSheet.create({ slot: { alignItems: 'flex-start' } });
