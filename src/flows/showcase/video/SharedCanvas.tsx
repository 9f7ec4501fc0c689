import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { broadcastingEngine$ } from '@/services/video/broadcastingEngine$';
import { Streamers, type StreamersProps } from './Streamers';

/** The show's live video in a room that was opened over the one from which it is sent. */
export const SharedCanvas = (props: StreamersProps) => {
  const [engine] = useBehaviorSubject(broadcastingEngine$);
  return engine && <Streamers {...props} engine={engine} />;
};
