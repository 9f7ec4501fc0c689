import { StackActions } from '@react-navigation/native';
import type { ProfileRouteParams } from '@/components/navigation/routes';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { snapshotToDataWithId } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { type UserProfileHandlerOptions, useUserProfileHandlerFactory } from './useUserProfileHandlerFactory';

interface OpenUserProfileOptions {
  target?: UserProfileHandlerOptions['target'];
  /** The profile to open if the returned function is called without a user. */
  profile?: Profile | null;
}
interface Whom extends ProfileRouteParams {
  profile?: Profile | null;
  uid?: string;
}

/** Returns a function that opens a user's page from anywhere, by profile or by id. */
export const useOpenUserProfile = ({ target = 'profile', profile: own }: OpenUserProfileOptions = {}) => {
  const navigation = useRootNavigation();
  const open = useUserProfileHandlerFactory({
    target,
    handle: ({ type, params }) => navigation.dispatch(StackActions.push(type, params)),
  });
  const find = async ({ profile, uid }: Whom) =>
    profile ?? (uid ? snapshotToDataWithId(await userProfileDoc(uid).get()) : own);
  return usePersistFn(({ profile, uid, ...params }: Whom = {}) =>
    find({ profile, uid })
      .then((found) => open(found, params))
      .catch(onErrorAlert),
  );
};
