import { useContext, useEffect } from 'react';
import { BottomSheetContext } from './BottomSheetContext';

/** In ms. Lets the page slide in before the sheet moves. */
const ARRIVAL = 350;

/** For a form, which needs more room: opens the sheet around it further after the page has slid in. */
export const useRoomInSheet = () => {
  const sheet = useContext(BottomSheetContext);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (sheet && sheet.snapPoints.value.length > 2) sheet.snapTo(2);
    }, ARRIVAL);
    return () => clearTimeout(timer);
  }, [sheet]);
};
