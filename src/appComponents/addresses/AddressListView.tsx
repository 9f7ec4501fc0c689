import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DefaultBadge } from '@/components/badges/DefaultBadge';
import { SelectionMark } from '@/components/forms/SelectionMark';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import type { Address } from '@/domain/address/Address';
import { linesOfAddress, nameOnAddress } from '@/domain/address/textsOfAddress';
import { TrashIcon } from './TrashIcon';

interface AddressListViewProps {
  address: Address;
  /** `select` adds a radio mark. */
  mode: 'select' | 'view';
  isSelected?: boolean;
  isDefault?: boolean;
  deletable?: boolean;
  onPress?: () => void;
  onMarkAsDefault?: () => void;
  onEdit?: () => void;
  onDelete?: () => void;
}

/** One address. A long press opens the menu of its actions. */
export const AddressListView = ({
  address,
  mode,
  isSelected = false,
  isDefault = false,
  deletable = true,
  onPress,
  onMarkAsDefault,
  onEdit,
  onDelete,
}: AddressListViewProps) => {
  const { rpx } = useResponsiveContext();
  const row = (
    <View style={[styles.row, { gap: rpx(12), paddingVertical: rpx(14) }]}>
      {mode === 'select' && <SelectionMark isSelected={isSelected} />}
      <View style={styles.text}>
        <Typography.Text semiBold size={rpx(14)} mb={rpx(2)}>
          {nameOnAddress(address)}
        </Typography.Text>
        {linesOfAddress(address).map((line) => (
          <Typography.Text key={line} size={rpx(12)} lineHeight={rpx(18)} color={Colors.Gray2}>
            {line}
          </Typography.Text>
        ))}
      </View>
      {isDefault && <DefaultBadge />}
      {!isDefault && deletable && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`Delete ${nameOnAddress(address)}`}
          onPress={onDelete}
          hitSlop={rpx(10)}
        >
          <TrashIcon size={rpx(20)} fill={Colors.Gray2} />
        </TouchableOpacity>
      )}
    </View>
  );
  const actions = [
    { title: 'Make Default', run: onMarkAsDefault },
    { title: 'Edit', run: onEdit },
    { title: 'Delete', run: onDelete },
  ].filter(({ run }) => run);
  if (!actions.length)
    return (
      <TouchableOpacity
        accessibilityRole={mode === 'select' ? 'radio' : 'button'}
        aria-checked={mode === 'select' ? isSelected : undefined}
        onPress={onPress}
      >
        {row}
      </TouchableOpacity>
    );
  return (
    <AppHoldItem
      onPress={onPress}
      menuSize={{ height: actions.length * rpx(44) }}
      component={({ close }) => (
        <AppMenu>
          {actions.map(({ title, run }) => (
            <AppMenu.Item key={title} title={title} onPress={() => close(run)} />
          ))}
        </AppMenu>
      )}
    >
      {row}
    </AppHoldItem>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
