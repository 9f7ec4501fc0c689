import { use } from 'react';
import { BehaviorSubject } from 'rxjs';
import { DiscoveryContext } from '@/flows/discovery/contexts/DiscoveryContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

const firstPage$ = new BehaviorSubject(0);

/** False while the pager shows a category: "Home" stays mounted beside it, but must not play its preview. */
export const useIsPreviewShown = () => {
  // Null on an event's page, which isn't part of the discovery tab.
  const discovery = use(DiscoveryContext);
  const [index] = useBehaviorSubject(discovery?.currentIndex$ ?? firstPage$);
  return index === 0 || !!discovery?.categoryUrlCode;
};
