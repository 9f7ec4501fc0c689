import { useContext } from 'react';
import { ResponsiveContext } from './ResponsiveContextProvider';

export const useResponsiveContext = () => useContext(ResponsiveContext);
