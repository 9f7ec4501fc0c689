import { StyleSheet, TouchableHighlight, TouchableOpacity, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SwitchControl } from '@/components/switches/SwitchControl';
import { linesOfAddress, nameOnAddress } from '@/domain/address/textsOfAddress';
import type { StoredPickupAddress } from './pickupAddressesQuery';

type OnAddress = (address: StoredPickupAddress) => void;

interface PickupAddressCellProps {
  index: number;
  address: StoredPickupAddress;
  onEdit: OnAddress;
  onPress: OnAddress;
  onToggleDefault: (address: StoredPickupAddress) => Promise<unknown>;
}

export const PickupAddressCell = ({
  index,
  address,
  onEdit,
  onPress,
  onToggleDefault,
}: PickupAddressCellProps) => {
  const { rpx } = useResponsiveContext();
  const name = nameOnAddress(address);
  const { isDefault = false } = address;
  return (
    <View style={index > 0 && styles.rule}>
      <TouchableHighlight
        accessibilityRole="button"
        underlayColor={Colors.LayoutBG}
        onPress={() => onPress(address)}
        style={{ paddingVertical: rpx(14), paddingLeft: rpx(20), paddingRight: rpx(84) }}
      >
        <View>
          <Typography.Text semiBold size={rpx(15)} numberOfLines={1} mb={rpx(4)}>
            {name}
          </Typography.Text>
          <Typography.Text medium color={Colors.Gray7}>
            {linesOfAddress(address).join(', ')}
          </Typography.Text>
        </View>
      </TouchableHighlight>
      <View pointerEvents="box-none" style={[styles.controls, { right: rpx(20), paddingVertical: rpx(14) }]}>
        <TouchableOpacity
          accessibilityRole="link"
          aria-label={`Edit ${name}`}
          hitSlop={rpx(8)}
          onPress={() => onEdit(address)}
        >
          <Typography.Text medium size={rpx(12)} color={Colors.Blue}>
            Edit
          </Typography.Text>
        </TouchableOpacity>
        <View pointerEvents={isDefault ? 'none' : 'auto'} aria-disabled={isDefault}>
          <SwitchControl
            aria-label={`Use ${name} by default`}
            on={isDefault}
            size="small"
            theme="primary"
            rounded
            onChange={() => onToggleDefault(address)}
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  rule: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.Gray10 },
  controls: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
});
