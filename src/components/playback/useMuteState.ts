import { use } from 'react';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AudioControllerContext } from './AudioController';

/** Whether the nearest `AudioController` is muted, and a setter. */
export const useMuteState = () => {
  const controls = use(AudioControllerContext);
  if (!controls) throw new Error('There is no AudioController around this component');
  return useBehaviorSubject(controls.muted$);
};
