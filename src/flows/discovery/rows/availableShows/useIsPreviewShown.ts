import { BehaviorSubject } from 'rxjs';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

const firstPage$ = new BehaviorSubject(0);

/** The pager keeps the home beside a category's page: there its preview has nothing to show. */
export const useIsPreviewShown = () => {
  const discovery = useDiscoveryContext();
  const [index] = useBehaviorSubject(discovery?.currentIndex$ ?? firstPage$);
  return index === 0 || !!discovery?.categoryUrlCode;
};
