import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { SwitchControl } from '@/components/switches/SwitchControl';

interface BadgesShowToggleProps {
  title: string;
  value: boolean;
  update: (on: boolean) => Promise<unknown>;
}

export const BadgesShowToggle = ({ title, value, update }: BadgesShowToggleProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { marginTop: rpx(10), marginHorizontal: rpx(15) }]}>
      <Typography.Text bold size={rpx(14)}>
        {title}
      </Typography.Text>
      <SwitchControl aria-label={title} rounded size="small" theme="primary" on={value} onChange={update} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
