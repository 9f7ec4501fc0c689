import { type RefObject, useContext, useEffect, useRef } from 'react';
import { SheetDragContext } from '@/components/sheets/SheetDragContext';

/** Keeps `answer` true while the surrounding sheet slides down, whatever has closed it. */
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
