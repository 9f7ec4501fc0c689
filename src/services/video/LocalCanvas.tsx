import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { broadcastingEngine$ } from './broadcastingEngine$';
import type { PictureProps } from './videoEngine';

interface LocalCanvasProps extends PictureProps {
  disableMirror?: boolean;
}

/** Shows the picture that this device's camera sends to a show, or nothing if it sends none. */
export const LocalCanvas = (props: LocalCanvasProps) => {
  const [engine] = useBehaviorSubject(broadcastingEngine$);
  return engine ? <engine.LocalView {...props} /> : null;
};
