import { Pressable, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';

interface ModalBackdropProps {
  /** How far the backdrop has faded in: 0 is transparent, 1 dims the page below. */
  shown: SharedValue<number>;
  color?: string;
  onPress?: () => void;
}

/** Catches every press beside the card, so that none reaches the page below. */
export const ModalBackdrop = ({ shown, color = 'rgba(0, 0, 0, 0.54)', onPress }: ModalBackdropProps) => {
  const fade = useAnimatedStyle(() => ({ opacity: Math.min(shown.value, 1) }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: color }, fade]}>
      <Pressable style={styles.press} onPress={onPress} accessible={false} tabIndex={-1} />
      <SecondPressGuard duration={500} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ press: { flex: 1, cursor: 'auto' } });
