import { BehaviorSubject } from 'rxjs';
import type { VideoEngine } from './videoEngine';

/** The engine that sends this device's camera, or undefined while none does. */
export const broadcastingEngine$ = new BehaviorSubject<VideoEngine | undefined>(undefined);
