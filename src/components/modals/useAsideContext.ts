import { useContext } from 'react';
import { AsideContext } from './AsideContext';

/** The width of the side panel around the caller, or of a column laid out like one. Undefined elsewhere. */
export const useAsideContext = () => useContext(AsideContext);
