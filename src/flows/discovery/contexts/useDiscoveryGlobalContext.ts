import { use } from 'react';
import { DiscoveryGlobalContext } from './DiscoveryGlobalContext';

export const useDiscoveryGlobalContext = () => use(DiscoveryGlobalContext);
