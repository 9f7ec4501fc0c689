import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { broadcastingEngine$ } from '@/services/video/broadcastingEngine$';
import { usePublishIsStreamingPoorQuality } from '@/services/video/usePublishIsStreamingPoorQuality';
import { Streamers, type StreamersProps } from './Streamers';

/** The live video in a room that was opened above the one that broadcasts the show. It uses that room's engine. */
export const SharedCanvas = (props: StreamersProps) => {
  const [engine] = useBehaviorSubject(broadcastingEngine$);
  usePublishIsStreamingPoorQuality(engine, useShowCaseContext().localStreamingPoorQuality$);
  return engine && <Streamers {...props} engine={engine} />;
};
