import { type RefObject, useContext, useEffect, useRef } from 'react';
import { SheetDragContext } from '@/components/sheets/SheetDragContext';

/** Knows whether the sheet that it is put into is on its way down, whatever closes it. */
export const WhetherSinking = ({ answer }: { answer: RefObject<boolean> }) => {
  const isOpen = useContext(SheetDragContext)?.isOpen ?? false;
  const wasOpen = useRef(false);
  useEffect(() => {
    answer.current = wasOpen.current && !isOpen;
    wasOpen.current = isOpen;
  }, [answer, isOpen]);
  useEffect(
    () => () => {
      answer.current = false;
    },
    [answer],
  );
  return null;
};
