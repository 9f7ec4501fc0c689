import { use } from 'react';
import { ShowCaseRowContext, ShowCaseRowIndexContext } from './ShowCaseRowContext';

/** This is the show that the page was opened with. A room that stands in no row counts as one. */
export const useIsInitialIndex = () => {
  const row = use(ShowCaseRowContext);
  const index = use(ShowCaseRowIndexContext);
  return row === undefined || index === row.initialIndex;
};
