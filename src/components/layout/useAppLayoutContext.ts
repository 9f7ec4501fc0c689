import { useContext } from 'react';
import { AppLayoutContext } from './AppLayoutContext';

export const useAppLayoutContext = () => useContext(AppLayoutContext);
