import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { loginPresentationSuppressed$ } from './loginPresentationSuppressed$';

export const useIsLoginPresentationSuppressed = () => useBehaviorSubject(loginPresentationSuppressed$)[0];
