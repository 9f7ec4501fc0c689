import { use } from 'react';
import { DiscoveryContext } from './DiscoveryContext';

/** Null outside the discovery tab, as on an event's page. */
export const useDiscoveryContext = () => use(DiscoveryContext);
