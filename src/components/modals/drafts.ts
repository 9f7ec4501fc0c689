import { createContext, use } from 'react';
import { useStableRef } from '@/services/observables/useStableRef';
import { withConfirmation } from './withConfirmation';

/** The pages within a frame that hold something unsaved. */
type Drafts = Set<object>;

const DraftsContext = createContext<Drafts | undefined>(undefined);
export const DraftsProvider = DraftsContext.Provider;

/** The drafts of a frame itself, or else those of the frame around the caller. */
export const useDrafts = (isFrame = false): Drafts => {
  const own = useStableRef((): Drafts => new Set());
  const outer = use(DraftsContext);
  return isFrame ? own : (outer ?? own);
};

/** Asks before leaving throws away what was entered: in that page, or else anywhere in the frame. */
export const discard = (drafts: Drafts, leave: () => void, page?: object) => {
  const isUnsaved = () => (page ? drafts.has(page) : drafts.size > 0);
  if (!isUnsaved()) return leave();
  const discardAndLeave = () => {
    // Two quick presses may have asked twice.
    if (!isUnsaved()) return;
    if (page) drafts.delete(page);
    else drafts.clear();
    leave();
  };
  withConfirmation(discardAndLeave, {
    title: 'Discard your changes?',
    message: 'They have not been saved.',
    action: 'Discard',
  });
};
