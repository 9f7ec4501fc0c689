import { docDataWithId } from '@/services/cloud';
import { readonlyProfileDoc } from '@/services/profiles/readonlyProfileDoc';
import { useObservableWithCurrentUser } from './useObservableWithCurrentUser';

export const useCurrentUserReadonlyProfile = () =>
  useObservableWithCurrentUser(
    (uid) => docDataWithId(readonlyProfileDoc(uid)),
    'app-auth-current-user-readonly-profile',
  );
