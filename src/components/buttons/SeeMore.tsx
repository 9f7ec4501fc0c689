import { StyleSheet } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { TouchableLink } from './TouchableLink';

/** The link below a row of choices, at its right end, that opens all of them. */
export const SeeMore = ({ title = 'See More', onPress }: { title?: string; onPress: () => void }) => (
  <TouchableLink
    accessibilityRole="button"
    text={title}
    hitSlop={8}
    onPress={onPress}
    style={styles.link}
    textStyle={styles.text}
  />
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', paddingVertical: 6 },
  text: { fontFamily: FontFamily.SemiBold, fontSize: 12, color: Colors.Purple },
});
