import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

/** The application's pages are open: an applicant who is approved meanwhile gets the checklist after them. */
export const isSellerApplicationFlowActive$ = new BehaviorSubject(false);

export const useIsSellerApplicationFlowActive = () => useBehaviorSubject(isSellerApplicationFlowActive$)[0];
