import { withConfirmation } from '@/components/modals/withConfirmation';
import { cloud, type Query } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { userCategorizedResourcesQuery } from '@/services/profiles/userCategorizedResourcesQuery';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { currentUserId } from '@/services/session/currentUserId';
import { getCurrentUser } from '@/services/session/getCurrentUser';
import { useLogout } from '@/services/session/useLogout';
import { useReturnToFirstPage } from './useReturnToFirstPage';

const deleteAll = async (query: Query<unknown>) => {
  const { docs } = await query.get();
  for (const { ref } of docs) await ref.delete();
};

const deleteUserData = async (uid: string) => {
  await deleteAll(userProfileDoc(uid).collection('followings'));
  await deleteAll(userCategorizedResourcesQuery(uid));
  await userProfileDoc(uid).delete();
  await userPrivateProfileDoc(uid).delete();
};

/** Account resets for testers. Each asks for confirmation, and stops at the first step that fails. */
export const useAccountActions = () => {
  const returnToFirstPage = useReturnToFirstPage();
  const logout = useLogout();

  const resetToNewUser = async () => {
    returnToFirstPage();
    const uid = currentUserId();
    if (!uid) return;
    await deleteUserData(uid);
    await logout({ safeForNavigate: true });
  };
  const unlinkPhoneNumber = async () => {
    await getCurrentUser()?.unlink(cloud.firebaseFull.auth.PhoneAuthProvider.PROVIDER_ID);
    returnToFirstPage();
    await logout({ safeForNavigate: true });
  };
  return {
    resetToNewUser: () => withConfirmation(() => resetToNewUser().catch(onErrorAlert)),
    unlinkPhoneNumber: () => withConfirmation(() => unlinkPhoneNumber().catch(onErrorAlert)),
  };
};
