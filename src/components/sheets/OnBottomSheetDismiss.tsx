import { useContext, useEffect, useRef } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { SheetDragContext } from './SheetDragContext';

/** Calls back when the sheet around it has closed, whatever closed it. */
export const OnBottomSheetDismiss = ({ onDismiss }: { onDismiss: () => void }) => {
  const closings = useContext(SheetDragContext)?.closings ?? 0;
  const known = useRef(closings);
  const dismissed = usePersistFn(onDismiss);
  useEffect(() => {
    if (closings === known.current) return;
    known.current = closings;
    dismissed();
  }, [closings, dismissed]);
  return null;
};
