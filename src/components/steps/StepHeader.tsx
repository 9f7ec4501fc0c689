import type { PropsWithChildren } from 'react';
import { Platform, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackIcon, CloseIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export interface StepHeaderProps {
  canGoBack: boolean;
  onPrev: () => void;
  onClose: () => void;
}

const isWeb = Platform.OS === 'web';

/** The header of all steps of a dark flow, with `children` in its middle. */
export const StepHeader = ({ canGoBack, onPrev, onClose, children }: PropsWithChildren<StepHeaderProps>) => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  const paddingTop = 0.75 * top;
  const extra = !isWeb && top <= 20 ? rpx(16) : 0;
  const side = [styles.side, { width: rpx(50), paddingTop }];
  return (
    <View style={{ height: rpx(isWeb ? 64 : 44) + top + extra }}>
      <View style={[styles.middle, { paddingTop }]}>{children}</View>
      {canGoBack && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Back"
          onPress={onPrev}
          style={[side, { left: 0 }]}
        >
          <BackIcon size={rpx(21)} fill="#fff" />
        </TouchableOpacity>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={onClose}
        style={[side, { right: 0 }]}
      >
        <CloseIcon size={rpx(30)} fill="#fff" />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  side: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center', justifyContent: 'center' },
});
