import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { broadcastingEngine$ } from './broadcastingEngine$';
import type { PictureProps } from './videoEngine';

interface LocalCanvasProps extends PictureProps {
  disableMirror?: boolean;
}

/** What this device's camera sends into a show. */
export const LocalCanvas = (props: LocalCanvasProps) => {
  const [engine] = useBehaviorSubject(broadcastingEngine$);
  return engine ? <engine.LocalView {...props} /> : null;
};
