import { broadcastingEngine$ } from './broadcastingEngine$';

/** While a show is sent from this device, nobody else can open its camera: `LocalCanvas` shows what it sees. */
export const isBroadcastingInAgora = () => broadcastingEngine$.value !== undefined;
