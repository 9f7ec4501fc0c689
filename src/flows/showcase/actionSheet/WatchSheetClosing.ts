import { type RefObject, useContext, useEffect, useRef } from 'react';
import { SheetDragContext } from '@/components/sheets/SheetDragContext';

/** Keeps `isClosing` true while the surrounding sheet slides down, whatever has closed it. */
export const WatchSheetClosing = ({ isClosing }: { isClosing: RefObject<boolean> }) => {
  const isOpen = useContext(SheetDragContext)?.isOpen ?? false;
  const wasOpen = useRef(false);
  useEffect(() => {
    isClosing.current = wasOpen.current && !isOpen;
    wasOpen.current = isOpen;
  }, [isClosing, isOpen]);
  useEffect(
    () => () => {
      isClosing.current = false;
    },
    [isClosing],
  );
  return null;
};
