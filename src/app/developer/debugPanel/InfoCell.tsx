import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { TinyButton } from '@/components/buttons/TinyButton';
import { EditIcon } from '@/components/icons/EditIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { copyText } from '@/services/sharing/copyText';
import { Cell } from './Cell';
import { promptForText } from './promptForText';

interface InfoCellProps {
  title: string;
  info: string;
  editable?: boolean;
  onChange?: (info: string) => void;
}

/** One value to read and to copy. */
export const InfoCell = ({ title, info, editable, onChange }: InfoCellProps) => {
  const { rpx } = useResponsiveContext();
  const { onPromise: copy } = useOnPromise(() => copyText(info));
  return (
    <Cell title={title} accessory={<TinyButton title="Copy" onPress={copy} />}>
      <View style={[styles.value, { gap: rpx(10) }]}>
        <Typography.Body selectable color={Colors.Gray2} style={styles.text}>
          {info}
        </Typography.Body>
        {editable && (
          <TouchableOpacity
            role="button"
            aria-label={`Edit ${title}`}
            hitSlop={rpx(12)}
            onPress={() => promptForText(title, info, (text) => onChange?.(text))}
          >
            <EditIcon fill={Colors.Gray2} />
          </TouchableOpacity>
        )}
      </View>
    </Cell>
  );
};

const styles = StyleSheet.create({
  value: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
