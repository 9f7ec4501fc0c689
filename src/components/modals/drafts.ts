import { createContext, use } from 'react';
import { useStableRef } from '@/services/observables/useStableRef';
import { withConfirm } from './withConfirm';

export interface Draft {
  /** Nobody leaves it then: it closes by itself, or stays with what could not be saved. */
  isBeingSaved: boolean;
}
/** The pages within a frame that hold something unsaved. */
type Drafts = Set<Draft>;

const DraftsContext = createContext<Drafts | undefined>(undefined);
export const DraftsProvider = DraftsContext.Provider;

/** Of a frame on its way out, which takes none: a form that was just saved would count as changed again. */
export const noDrafts: Drafts = new Set();

/** The drafts of a frame itself, or else those of the frame around the caller. */
export const useDrafts = (isFrame = false): Drafts => {
  const own = useStableRef((): Drafts => new Set());
  const outer = use(DraftsContext);
  return isFrame ? own : (outer ?? own);
};

/** In ms. A phone's dialog takes a moment to come: a second press, or the end of a swipe, is the same wish to leave. */
const SAME_WISH = 800;
let askedAt = 0;

/** Asks before leaving throws away what was entered: in that page, or else anywhere in the frame. */
export const discard = (drafts: Drafts, leave: () => void, page?: Draft) => {
  const isUnsaved = () => (page ? drafts.has(page) : drafts.size > 0);
  if (!isUnsaved()) return leave();
  if ((page ? [page] : [...drafts]).some(({ isBeingSaved }) => isBeingSaved)) return;
  if (Date.now() - askedAt < SAME_WISH) return;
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
