import type { Closable } from './closeWithPageBeneath';

/** Phones take a flow away with all of its pages. */
export const leaveBeforeFlow = async (_page: Closable) => {};
