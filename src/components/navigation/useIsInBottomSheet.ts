import { useContext } from 'react';
import { BottomSheetContext } from '@/components/sheets/BottomSheetContext';

export const useIsInBottomSheet = () => useContext(BottomSheetContext) !== null;
