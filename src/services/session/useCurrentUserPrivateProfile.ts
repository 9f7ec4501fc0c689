import { docDataWithId } from '@/services/cloud';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { useObservableWithCurrentUser } from './useObservableWithCurrentUser';

export const useCurrentUserPrivateProfile = () =>
  useObservableWithCurrentUser(
    (uid) => docDataWithId(userPrivateProfileDoc(uid)),
    'app-auth-current-user-private-profile',
  );
