import { StyleSheet, TouchableOpacity } from 'react-native';
import { BackArrowIcon } from '@/components/buttons/BackArrowIcon';
import { Colors } from '@/components/look/Colors';

interface BackButtonProps {
  onBack: () => void;
  color?: string;
}

/** The back button of a flow that is shown in a card, in the card's corner. */
export const BackButton = ({ onBack, color = Colors.Gray1 }: BackButtonProps) => (
  <TouchableOpacity accessibilityRole="button" aria-label="Back" onPress={onBack} style={styles.button}>
    <BackArrowIcon fill={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    // In the middle of the header, which is 44 high.
    top: -6,
    left: 0,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
