import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Shadow1Style } from '@/components/look/Shadow1Style';

interface PlusButtonProps {
  label: string;
  onPress: () => void;
}

export const PlusButton = ({ label, onPress }: PlusButtonProps) => {
  const { rpx } = useResponsiveContext();
  const bar = { width: rpx(24), height: rpx(2), borderRadius: rpx(1) };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      onPress={onPress}
      style={[styles.button, { width: rpx(50), height: rpx(50), borderRadius: rpx(25) }]}
    >
      <View style={[styles.bar, bar]} />
      <View style={[styles.bar, styles.upright, bar]} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: { ...Shadow1Style, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  bar: { position: 'absolute', backgroundColor: '#8C8C8C' },
  upright: { transform: [{ rotate: '90deg' }] },
});
