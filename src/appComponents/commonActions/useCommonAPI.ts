import { use } from 'react';
import { CommonAPIProviderContext } from './CommonAPIProvider';

export const useCommonAPI = () => use(CommonAPIProviderContext);
