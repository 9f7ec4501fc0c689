import { useObservable } from '@/services/observables/useObservable';
import { deviceId$ } from './deviceId$';

export const useDeviceId = () => useObservable(deviceId$, 'current-device-id');
