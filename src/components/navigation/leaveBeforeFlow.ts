import type { Closable } from './closeWithPageBeneath';

/**
 * Does nothing in the phone app, where closing a flow closes all its pages. Browsers must close the front page first
 * (see leaveBeforeFlow.web.ts).
 */
export const leaveBeforeFlow = async (_page: Closable) => {};
