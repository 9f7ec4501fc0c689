import { use } from 'react';
import { ShowCaseRowContext, ShowCaseRowIndexContext } from './ShowCaseRowContext';

/** Another show of the row is on view: this one waits beside it, without video, channels and monitors. */
export const useIsShowCaseNotVisible = () => {
  const row = use(ShowCaseRowContext);
  const index = use(ShowCaseRowIndexContext);
  return row !== undefined && index !== row.currentIndex;
};
