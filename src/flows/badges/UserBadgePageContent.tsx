import { useEffect } from 'react';
import type { RootStackParamList } from '@/components/navigation/routes';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { usePersistFn } from '@/services/async/usePersistFn';
import { snapshotToDataWithId } from '@/services/cloud';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { userBadgeQuery } from './userBadgesQuery';

const MISSING = 'Sorry, the badge you are trying to view does not exist or has been removed permanently. ';

const readBadge = async (userId: string | undefined, userBadgeId: string) => {
  const document = userId ? await userBadgeQuery(userId, userBadgeId).get() : undefined;
  if (!document?.exists) throw new Error(MISSING);
  return snapshotToDataWithId(document);
};

/** Where links to a badge lead: shows nothing itself, and gives its place to the badge. */
const UserBadgePageContent = ({
  userId,
  userBadgeId,
  scene = 'shared_link',
}: RootStackParamList['userBadge']) => {
  const navigation = useAppModalNavigation();
  const leave = useSafeNavBack({ fallbackToHome: true });
  const open = usePersistFn(async (isOpen: () => boolean) => {
    try {
      const userBadge = await readBadge(userId, userBadgeId);
      const initialParams = { userId, userBadge, scene };
      if (isOpen()) navigation.replace('_appBottomSheet', { initialScreen: '_badgeDetail', initialParams });
    } catch (failure) {
      if (!isOpen()) return;
      void showAlert(errorMessage(failure));
      leave();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another badge is another page
  useEffect(() => {
    let isOpen = true;
    void open(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, [open, userId, userBadgeId, scene]);
  return null;
};
export default UserBadgePageContent;
