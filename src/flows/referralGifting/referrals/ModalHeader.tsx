import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface ModalHeaderProps {
  children: string;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ModalHeader = ({ children, onClose, style }: ModalHeaderProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.bar, { height: rpx(66) }, style]}>
      <Typography.Text bold role="heading" size={rpx(14)}>
        {children}
      </Typography.Text>
      <TouchableOpacity
        role="button"
        aria-label="Close"
        hitSlop={10}
        onPress={onClose}
        style={{ position: 'absolute', right: rpx(16) }}
      >
        <CloseIcon size={rpx(24)} />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({ bar: { alignItems: 'center', justifyContent: 'center' } });
