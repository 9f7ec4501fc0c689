import { use } from 'react';
import { GlobalSearchContext } from './GlobalSearchContext';

export const useGlobalSearchContext = () => use(GlobalSearchContext);
