import { modelName, osName, osVersion } from 'expo-device';
import { appEnvironment } from '@/services/environment';

const system = [osName, osVersion, modelName].filter(Boolean).join('; ');

/** How the app names itself to the API, as in "Kestrix/1.0.0 (iOS; 26.1; iPhone 17)". */
export const getUserAgent = () => `Kestrix/${appEnvironment.version} (${system})`;
