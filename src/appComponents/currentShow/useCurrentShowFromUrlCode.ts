import { useObservable } from '@/services/observables/useObservable';
import { fromUrlCode$ } from './fromUrlCode$';

export const useCurrentShowFromUrlCode = (code: string) =>
  useObservable(fromUrlCode$(code), `query-code-current-show-${code}`);
