export { localInstallationId as getDeviceID } from './installationId';
