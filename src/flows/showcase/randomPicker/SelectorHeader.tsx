import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const SelectorHeader = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.row}>
    <Typography.Text bold size={14} lineHeight={22} color={Colors.White}>
      {title}
    </Typography.Text>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Close"
      hitSlop={10}
      onPress={onClose}
      style={styles.close}
    >
      <CloseIcon fill={Colors.White} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 60, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 14 },
});
