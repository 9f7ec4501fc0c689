import { useContext, useEffect } from 'react';
import { BottomSheetContext } from './BottomSheetContext';

/** How long a page takes to arrive, in ms. */
const ARRIVAL = 350;

/** A form needs room: the sheet around it opens further once the page is there. */
export const useRoomInSheet = () => {
  const sheet = useContext(BottomSheetContext);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (sheet && sheet.snapPoints.value.length > 2) sheet.snapTo(2);
    }, ARRIVAL);
    return () => clearTimeout(timer);
  }, [sheet]);
};
