import { use } from 'react';
import { BehaviorSubject } from 'rxjs';
import { DiscoveryContext } from '@/flows/discovery/contexts/DiscoveryContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

const firstPage$ = new BehaviorSubject(0);

/** The pager keeps the home beside a category's page: there its preview has nothing to show. */
export const useIsPreviewShown = () => {
  // An event's page has rows without the discovery tab around them.
  const discovery = use(DiscoveryContext);
  const [index] = useBehaviorSubject(discovery?.currentIndex$ ?? firstPage$);
  return index === 0 || !!discovery?.categoryUrlCode;
};
