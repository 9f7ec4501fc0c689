import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { fromShow$ } from './fromShowRef$';

/** The show as it is now, beginning with the copy at hand. */
export const useSubscribeShow = (show: CurrentShow) =>
  useLocalObservable(() => fromShow$(show), [show], show);
