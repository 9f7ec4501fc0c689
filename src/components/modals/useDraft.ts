import { createContext, type RefObject, use, useEffect, useRef } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { withConfirmation } from './withConfirmation';

/** How many pages within a frame hold something that a dismissal would throw away. */
const DraftContext = createContext<RefObject<number> | undefined>(undefined);
export const DraftProvider = DraftContext.Provider;

/** Has the frame around the page ask before a press beside it, or Escape, throws away what was entered. */
export const useDraft = (hasChanges: boolean) => {
  const drafts = use(DraftContext);
  useEffect(() => {
    if (!drafts || !hasChanges) return;
    drafts.current += 1;
    return () => {
      drafts.current -= 1;
    };
  }, [drafts, hasChanges]);
};

/** For the frame: what its provider takes, and the question before a dismissal. A whole page leaves both to the frame around it. */
export const useDraftGuard = (isPage = false) => {
  const outer = use(DraftContext);
  const drafts = useRef(0);
  const beforeDismiss = usePersistFn((dismiss: () => void) => {
    if (!drafts.current) return dismiss();
    withConfirmation(dismiss, {
      title: 'Discard your changes?',
      message: 'They have not been saved.',
      action: 'Discard',
    });
  });
  return { drafts: isPage ? outer : drafts, beforeDismiss };
};
