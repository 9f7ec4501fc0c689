import { use } from 'react';
import { ShowCaseRowContext, ShowCaseRowIndexContext } from './ShowCaseRowContext';

/** True for the show with which the page was opened, and for a room outside any row. */
export const useIsInitialIndex = () => {
  const row = use(ShowCaseRowContext);
  const index = use(ShowCaseRowIndexContext);
  return row === undefined || index === row.initialIndex;
};
