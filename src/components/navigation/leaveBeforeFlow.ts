import type { Closable } from './closeWithPageBeneath';

/**
 * Does nothing on phones, where closing a flow closes all its pages. Browsers must close the front page first (see
 * leaveBeforeFlow.web.ts).
 */
export const leaveBeforeFlow = async (_page: Closable) => {};
