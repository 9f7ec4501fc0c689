import { use } from 'react';
import { GlobalShoppingContext } from './GlobalShoppingContext';

export const useGlobalShoppingContext = () => use(GlobalShoppingContext);
