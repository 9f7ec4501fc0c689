import { getAndroidId } from 'expo-application';
import { localInstallationId } from './installationId';

export const getDeviceID = async () => getAndroidId() || localInstallationId();
