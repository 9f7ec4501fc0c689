import { Subject } from 'rxjs';

/** Emit to switch between the front and the back camera while this device sends a show. */
export const flipCamera = new Subject<void>();
