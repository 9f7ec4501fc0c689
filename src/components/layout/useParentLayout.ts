import { useContext } from 'react';
import { ParentLayoutContext } from './LayoutMeasurer';

/** The size of the nearest `LayoutMeasurer` around the caller; undefined if there is none. */
export const useParentLayout = () => useContext(ParentLayoutContext);
