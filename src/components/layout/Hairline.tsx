import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';

export const Hairline = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.Gray4 },
});
