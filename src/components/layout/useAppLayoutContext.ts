import { useContext } from 'react';
import { AppLayoutContext } from './AppLayoutContext';

/** The frame of every page. Throws outside the app's own tree. */
export const useAppLayoutContext = () => useContext(AppLayoutContext);
