import { StyleSheet, View } from 'react-native';
import SwitchBtn from '@/components/forms/SwitchBtn';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface BroadcastSettingCellProps {
  title: string;
  on: boolean;
  onChange: (on: boolean) => void;
}

export const BroadcastSettingCell = ({ title, on, onChange }: BroadcastSettingCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { height: rpx(52) }]}>
      <Typography.ButtonText>{title}</Typography.ButtonText>
      <SwitchBtn value={on} toggleSwitch={onChange} aria-label={title} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 5,
    paddingHorizontal: 16,
  },
});
