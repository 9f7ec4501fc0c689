import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { dropShadow } from '@/components/layout/dropShadow';
import { BackArrowIcon } from './BackArrowIcon';
import { TouchableOnce } from './TouchableOnce';
import { useLeaveScreen } from './useLeaveScreen';

interface BackButtonRingProps {
  onGoBack?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A back button with its own white background, for transparent headers. */
export const BackButtonRing = memo(({ onGoBack, style, children }: BackButtonRingProps) => (
  <TouchableOnce aria-label="Back" onPress={useLeaveScreen(onGoBack)} style={[styles.ring, style]}>
    {children ?? <BackArrowIcon size={18} />}
  </TouchableOnce>
));

const styles = StyleSheet.create({
  ring: {
    minWidth: 30,
    minHeight: 30,
    borderRadius: 15,
    backgroundColor: '#fff',
    marginLeft: 10,
    alignItems: 'center',
    justifyContent: 'center',
    ...dropShadow(0, 2, 8, 'rgba(0, 0, 0, 0.15)'),
  },
});
