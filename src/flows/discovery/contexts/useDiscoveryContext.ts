import { use } from 'react';
import { DiscoveryContext } from './DiscoveryContext';

export const useDiscoveryContext = () => {
  const discovery = use(DiscoveryContext);
  if (!discovery) throw new Error('This works only on the discovery pages.');
  return discovery;
};
