import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useAnyVideoContext } from './useAnyVideoContext';

export const useShowInCurrentAnyVideo = () => useBehaviorSubject(useAnyVideoContext().show$)[0];
