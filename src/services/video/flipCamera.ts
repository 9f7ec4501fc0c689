import { Subject } from 'rxjs';

/** Each call turns from the front to the back camera, or around, where this device sends a show. */
export const flipCamera = new Subject<void>();
