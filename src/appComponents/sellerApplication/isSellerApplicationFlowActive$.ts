import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

/** True while the seller application is open. If it is approved meanwhile, the checklist only opens afterwards. */
export const isSellerApplicationFlowActive$ = new BehaviorSubject(false);

export const useIsSellerApplicationFlowActive = () => useBehaviorSubject(isSellerApplicationFlowActive$)[0];
