import { broadcastingEngine$ } from './broadcastingEngine$';

/** Whether this device is sending a show. Nothing else can open its camera then: `LocalCanvas` shows the picture. */
export const isBroadcastingInAgora = () => broadcastingEngine$.value !== undefined;
