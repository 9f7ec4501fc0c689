import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { fromShow$ } from './fromShowRef$';

/** The latest version of a show, starting with the given one. */
export const useSubscribeShow = (show: CurrentShow) =>
  useLocalObservable(() => fromShow$(show), [show], show);
