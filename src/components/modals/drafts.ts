import { createContext, use } from 'react';
import { useStableRef } from '@/services/observables/useStableRef';
import { withConfirm } from './withConfirm';

export interface Draft {
  /** True during saving. The page can't be left then: it closes automatically, or stays open if saving fails. */
  isBeingSaved: boolean;
}
/** The pages with unsaved changes in one frame: a card, a side panel or a sheet. */
type Drafts = Set<Draft>;

const DraftsContext = createContext<Drafts | undefined>(undefined);
export const DraftsProvider = DraftsContext.Provider;

/**
 * Used while a frame closes, so that its pages add no drafts: a form that was just saved would count as changed again.
 */
export const noDrafts: Drafts = new Set();

/** Returns the drafts of the frame around the caller, or new ones if the caller is a frame itself. */
export const useDrafts = (isFrame = false): Drafts => {
  const own = useStableRef((): Drafts => new Set());
  const outer = use(DraftsContext);
  return isFrame ? own : (outer ?? own);
};

/**
 * In ms. In the phone app the question takes a moment to open: a second press or the end of a swipe must not ask again.
 */
const SAME_ATTEMPT = 800;
let askedAt = 0;

/**
 * Calls `leave`, but asks the user first if there are unsaved changes in `page`, or without `page` anywhere in the
 * frame.
 */
export const discard = (drafts: Drafts, leave: () => void, page?: Draft) => {
  const isUnsaved = () => (page ? drafts.has(page) : drafts.size > 0);
  if (!isUnsaved()) return leave();
  if ((page ? [page] : [...drafts]).some(({ isBeingSaved }) => isBeingSaved)) return;
  if (Date.now() - askedAt < SAME_ATTEMPT) return;
  askedAt = Date.now();
  withConfirm({
    title: 'Discard your changes?',
    message: 'They have not been saved.',
    action: 'Discard',
  }).then((isConfirmed) => {
    askedAt = 0;
    if (!isConfirmed || !isUnsaved()) return;
    if (page) drafts.delete(page);
    else drafts.clear();
    leave();
  });
};
