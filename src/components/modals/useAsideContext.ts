import { useContext } from 'react';
import { AsideContext } from './AsideContext';

/** The width that the side panel gives its content; nothing outside one. */
export const useAsideContext = () => useContext(AsideContext);
