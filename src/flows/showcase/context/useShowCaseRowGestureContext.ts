import { use } from 'react';
import { ShowCaseRowContext } from './ShowCaseRowContext';

/** Nothing in a room that stands in no row. */
export const useShowCaseRowGestureContext = () => use(ShowCaseRowContext);
