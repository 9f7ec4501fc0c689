import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { Platform } from 'react-native';
import { isSeller } from '@/domain/profile/isSeller';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useSessionId } from '@/services/identity/useSessionId';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { versionText } from '@/services/updates/versionText';
import { InfoCell } from './InfoCell';

const native = [nativeApplicationVersion, nativeBuildVersion ?? 'unknown_native'].filter(Boolean).join('-');
const versions = `native: ${native}\njs: ${versionText(10)}`;

/** The signed-in user, the app's versions and the device. */
export const DeviceCells = () => {
  const user = useAuthStatus();
  const profile = useCurrentUserProfile();
  const info: Record<string, string> = {
    'Current User Id': user?.uid ?? 'Not logged in',
    'Current User Phone Number': user?.phoneNumber ?? 'Not Set',
    'User Agent': getUserAgent(),
    Versions: versions,
    'Device Id': useDeviceId(),
    'Session Id': useSessionId(''),
    'is seller': String(!!profile && isSeller(profile)),
    device: Platform.OS,
    version: String(Platform.Version ?? ''),
  };
  return Object.entries(info).map(([title, value]) => <InfoCell key={title} title={title} info={value} />);
};
