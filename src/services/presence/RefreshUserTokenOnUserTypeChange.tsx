import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useUpdateAuthTokenOnUserTypeChange } from './useUpdateAuthTokenOnUserTypeChange';

const UserTypeMonitor = ({ uid }: { uid: string }) => {
  useUpdateAuthTokenOnUserTypeChange(uid);
  return null;
};

/** The key gives each user a new monitor: signing in as another user isn't a change of type. */
export const RefreshUserTokenOnUserTypeChange = () => {
  const uid = useCurrentUserId();
  return uid ? <UserTypeMonitor key={uid} uid={uid} /> : null;
};
