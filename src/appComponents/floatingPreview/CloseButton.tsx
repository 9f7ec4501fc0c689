import { StyleSheet } from 'react-native';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { Center } from '@/components/layout/Center';
import { dropShadow } from '@/components/layout/dropShadow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const CloseButton = ({ onPress }: { onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  const size = rpx(22);
  return (
    <Center.Touchable
      accessibilityRole="button"
      aria-label="Close preview"
      hitSlop={10}
      onPress={onPress}
      style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <CloseIcon size={rpx(14)} />
    </Center.Touchable>
  );
};

const styles = StyleSheet.create({
  circle: { backgroundColor: 'white', ...dropShadow(0, 1, 4, 'rgba(0, 0, 0, 0.25)') },
});
