import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { SharePlayIcon } from '@/flows/shareplay/sharePlayIcons';
import { GetWaivedPopup } from '@/flows/shareplay/waves/GetWaivedPopup';

const SIZE = 50;

/** Opens the share-play page, and shows waves from other members. */
const EntryButton = ({ style, onPress }: { style?: StyleProp<ViewStyle>; onPress: () => void }) => (
  <View style={style}>
    <Center.Touchable
      accessibilityRole="button"
      aria-label="SharePlay"
      onPress={onPress}
      style={styles.button}
    >
      <SharePlayIcon fill={Colors.White} />
    </Center.Touchable>
    <GetWaivedPopup />
  </View>
);
export default EntryButton;

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: Colors.Purple },
});
