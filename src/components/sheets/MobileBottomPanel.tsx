import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from './BottomSheet';
import { BottomSheetBackdrop } from './BottomSheetBackdrop';
import { BottomSheetProvider } from './BottomSheetProvider';

interface MobileBottomPanelProps {
  snapPoints?: readonly number[];
  /** False while the page is shown in a card or a panel. The content then fills it without a sheet. */
  isSheet?: boolean;
  /** Components that move or observe the sheet. Needs a `SnapBottomSheet`: without one the sheet never opens. */
  controls: ReactNode;
  children?: ReactNode;
}

/** In points. In a lower sheet, a product's picture and buttons would leave no room for its name and price. */
const LEAST_HEIGHT = 530;

/** A sheet over the lower part of the screen. */
export const MobileBottomPanel = ({ snapPoints, isSheet, controls, children }: MobileBottomPanelProps) => {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const highest = height - top - 12;
  const usual = Math.min(Math.max(Math.round(height * 0.64), LEAST_HEIGHT), highest);
  return (
    <BottomSheetProvider isSheet={isSheet} snapPoints={snapPoints ?? [0, usual, highest]}>
      <BottomSheetBackdrop />
      <BottomSheet>{children}</BottomSheet>
      {controls}
    </BottomSheetProvider>
  );
};
