import { BehaviorSubject } from 'rxjs';
import type { VideoEngine } from './videoEngine';

/** The engine through which this device sends its camera. */
export const broadcastingEngine$ = new BehaviorSubject<VideoEngine | undefined>(undefined);
