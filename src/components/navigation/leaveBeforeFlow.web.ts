import { browserHasMoved } from './browserHasMoved';
import type * as Native from './leaveBeforeFlow';
import { movesBrowser } from './onBack.web';

/**
 * For a page in front whose flow is about to close: the router would take both for one step, and the browser's next
 * Back would lead nowhere.
 */
export const leaveBeforeFlow: typeof Native.leaveBeforeFlow = async (page) => {
  if (!page.isFocused() || !movesBrowser(page)) return;
  const hasLeft = browserHasMoved();
  page.goBack();
  await hasLeft;
};
