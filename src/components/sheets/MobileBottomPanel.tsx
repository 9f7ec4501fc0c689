import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from './BottomSheet';
import { BottomSheetBackdrop } from './BottomSheetBackdrop';
import { BottomSheetProvider } from './BottomSheetProvider';

interface MobileBottomPanelProps {
  snapPoints?: readonly number[];
  children?: ReactNode;
}

/** A sheet over the lower part of the screen. It opens with a `SnapBottomSheet` among its children. */
export const MobileBottomPanel = ({ snapPoints, children }: MobileBottomPanelProps) => {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <BottomSheetProvider snapPoints={snapPoints ?? [0, Math.round(height * 0.64), height - top - 12]}>
      <BottomSheetBackdrop />
      <BottomSheet>{children}</BottomSheet>
    </BottomSheetProvider>
  );
};
