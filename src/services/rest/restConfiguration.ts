import { getDeviceID } from '@/services/identity/getDeviceID';
import { createRestConfiguration } from './createRestConfiguration';

export const restConfiguration = createRestConfiguration(getDeviceID);
