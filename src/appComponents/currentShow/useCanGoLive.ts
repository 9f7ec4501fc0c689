import { Platform } from 'react-native';
import { isSeller } from '@/domain/profile/isSeller';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';

/** Whether the user can start a live show on this device. Browsers are only for sellers with `shouldStartShowByWeb`. */
export const useCanGoLive = () => {
  const profile = useCurrentUserProfile();
  const mayStartHere = useCurrentUserPrivateProfile()?.shouldStartShowByWeb === true || Platform.OS !== 'web';
  const isStreamingOff = useCurrentUserReadonlyProfile()?.features?.streaming === false;
  return !!profile && isSeller(profile) && mayStartHere && !isStreamingOff;
};
