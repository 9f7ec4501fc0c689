import { useContext } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistFn } from '@/services/async/usePersistFn';
import { BottomSheetContext } from './BottomSheetContext';

/** Tells when the sheet that it is put into has closed, whatever closed it. */
export const OnBottomSheetDismiss = ({ onDismiss }: { onDismiss: () => void }) => {
  const pos = useContext(BottomSheetContext)?.pos;
  const dismissed = usePersistFn(onDismiss);
  useAnimatedReaction(
    () => (pos?.value ?? 0) > 0,
    (isOpen, wasOpen) => {
      if (wasOpen && !isOpen) scheduleOnRN(dismissed);
    },
  );
  return null;
};
