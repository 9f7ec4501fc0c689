import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

/**
 * True while the pages of the seller application are open. If the seller is approved meanwhile, the checklist opens
 * only after these pages close.
 */
export const isSellerApplicationFlowActive$ = new BehaviorSubject(false);

export const useIsSellerApplicationFlowActive = () => useBehaviorSubject(isSellerApplicationFlowActive$)[0];
