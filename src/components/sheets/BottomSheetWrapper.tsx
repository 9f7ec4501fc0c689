import { type ReactNode, useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  UserInterfaceIdiomProvider,
  type UserInterfaceStyle,
} from '@/components/layout/UserInterfaceIdiomProvider';
import { useUserInterfaceStyle } from '@/components/layout/useUserInterfaceStyle';
import { useExitBeforeLeaving } from '@/components/modals/useExitBeforeLeaving';
import { BottomSheetContext } from './BottomSheetContext';
import { MobileBottomPanel } from './MobileBottomPanel';
import { OnBottomSheetDismiss } from './OnBottomSheetDismiss';
import { SnapBottomSheet } from './SnapBottomSheet';
import { usePreventDragToDismissWhenMounted } from './usePreventDragToDismissWhenMounted';

interface BottomSheetWrapperProps {
  /** Whether the user can leave the page by dragging the sheet down or pressing beside it. */
  dismissible?: boolean;
  userInterfaceStyle?: UserInterfaceStyle;
  snapPoints?: readonly number[];
  initialSnapToIndex?: number;
  /** False while the page is shown in a card or a panel. The content then fills it without a sheet. */
  isSheet?: boolean;
  children?: ReactNode;
}

/** When the page is left, closes the sheet first. When the sheet is closed, leaves the page. */
const LeaveWithSheet = ({
  dismissible,
  isSheet,
}: Pick<BottomSheetWrapperProps, 'dismissible' | 'isSheet'>) => {
  const sheet = useContext(BottomSheetContext);
  const sink = (whenPlayed: () => void) => sheet?.snapTo(0, whenPlayed);
  const { leave } = useExitBeforeLeaving({ playExit: isSheet ? sink : undefined });
  usePreventDragToDismissWhenMounted(!dismissible);
  return <OnBottomSheetDismiss onDismiss={leave} />;
};

/** The page as a sheet. */
export const BottomSheetWrapper = ({
  dismissible = false,
  userInterfaceStyle,
  snapPoints,
  initialSnapToIndex = 1,
  isSheet = true,
  children,
}: BottomSheetWrapperProps) => {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const style = useUserInterfaceStyle();
  const room = height - top;
  return (
    <UserInterfaceIdiomProvider name="sheet" userInterfaceStyle={userInterfaceStyle ?? style}>
      <MobileBottomPanel
        snapPoints={snapPoints ?? [0, Math.min(708, room - 20), room - 8]}
        isSheet={isSheet}
        controls={
          <>
            <SnapBottomSheet to={initialSnapToIndex} />
            <LeaveWithSheet dismissible={dismissible} isSheet={isSheet} />
          </>
        }
      >
        {children}
      </MobileBottomPanel>
    </UserInterfaceIdiomProvider>
  );
};
