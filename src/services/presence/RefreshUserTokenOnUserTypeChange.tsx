import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useUpdateAuthTokenOnUserTypeChange } from './useUpdateAuthTokenOnUserTypeChange';

const UserTypeMonitor = ({ uid }: { uid: string }) => {
  useUpdateAuthTokenOnUserTypeChange(uid);
  return null;
};

/** Every user gets a monitor of their own. */
export const RefreshUserTokenOnUserTypeChange = () => {
  const uid = useCurrentUserId();
  return uid ? <UserTypeMonitor key={uid} uid={uid} /> : null;
};
