import { browserHasMoved } from './browserHasMoved';
import type * as Native from './leaveBeforeFlow';
import { movesBrowser } from './onBack.web';

/**
 * Closes the page in front before its flow closes. If both closed at once, the router would take them for one step, and
 * the browser's next Back would do nothing.
 */
export const leaveBeforeFlow: typeof Native.leaveBeforeFlow = async (page) => {
  if (!page.isFocused() || !movesBrowser(page)) return;
  const hasLeft = browserHasMoved();
  page.goBack();
  await hasLeft;
};
