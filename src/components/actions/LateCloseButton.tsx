import { StyleSheet } from 'react-native';
import { TinyButton } from '@/components/buttons/TinyButton';
import { Colors } from '@/components/look/Colors';
import { Shadow2Style } from '@/components/look/Shadow2Style';
import { useHasPassed } from '@/services/async/useHasPassed';

/** In ms. Most pages load faster. */
const DELAY = 3000;

/** Appears if loading takes long: without a connection it may never end, and iPhones have no Back button. */
export const LateCloseButton = ({ onPress }: { onPress: () => void }) =>
  useHasPassed(DELAY) && (
    <TinyButton title="Close" backgroundColor={Colors.White} onPress={onPress} style={styles.button} />
  );

const styles = StyleSheet.create({
  // Outside the layout: otherwise the indicator would move up.
  button: {
    position: 'absolute',
    top: '60%',
    alignSelf: 'center',
    minHeight: 44,
    minWidth: 100,
    borderRadius: 22,
    // On a white page, only the shadow shows the button's shape.
    ...Shadow2Style,
  },
});
