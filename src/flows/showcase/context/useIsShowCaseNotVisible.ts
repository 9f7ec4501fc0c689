import { use } from 'react';
import { ShowCaseRowContext, ShowCaseRowIndexContext } from './ShowCaseRowContext';

/** True while another show of the row is in view. This one then has no video, message channels and monitors. */
export const useIsShowCaseNotVisible = () => {
  const row = use(ShowCaseRowContext);
  const index = use(ShowCaseRowIndexContext);
  return row !== undefined && index !== row.currentIndex;
};
