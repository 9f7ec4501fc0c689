import { use } from 'react';
import { ShowCaseRowContext } from './ShowCaseRowContext';

/** Undefined in a room outside any row. */
export const useShowCaseRowGestureContext = () => use(ShowCaseRowContext);
