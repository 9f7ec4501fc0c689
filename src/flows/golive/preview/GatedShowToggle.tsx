import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { SwitchControl } from '@/components/switches/SwitchControl';

interface GatedShowToggleProps {
  title: string;
  value: boolean;
  update: (value: boolean) => void;
}

export const GatedShowToggle = ({ title, value, update }: GatedShowToggleProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        marginTop: rpx(16),
      }}
    >
      <Typography.Text bold>{title}</Typography.Text>
      <SwitchControl aria-label={title} size="small" theme="primary" rounded on={value} onChange={update} />
    </View>
  );
};
