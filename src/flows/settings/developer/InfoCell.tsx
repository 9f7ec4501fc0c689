import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { copyText } from '@/services/sharing/copyText';

export const InfoCell = ({ title, info }: { title: string; info: string }) => {
  const { primaryDarkColor } = useTheme().colors;
  return (
    <View style={styles.cell}>
      <View style={styles.head}>
        <Typography.Title level={5} style={styles.title}>
          {title}
        </Typography.Title>
        <TouchableOpacity
          onPress={() => void copyText(info).catch(onErrorAlert)}
          hitSlop={10}
          role="button"
          aria-label={`Copy ${title}`}
        >
          <Typography.ButtonText color={primaryDarkColor}>Copy</Typography.ButtonText>
        </TouchableOpacity>
      </View>
      <View style={styles.info}>
        <Typography.Label color={Colors.Black} selectable>
          {info}
        </Typography.Label>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  info: { padding: 8, borderRadius: 3, backgroundColor: Colors.Gray4 },
});
