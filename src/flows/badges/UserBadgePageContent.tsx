import { useEffect } from 'react';
import { firstValueFrom } from 'rxjs';
import { LinkLoading } from '@/components/navigation/LinkLoading';
import type { RootStackParamList } from '@/components/navigation/routes';
import { useLeaveFailedPage } from '@/components/navigation/useLeaveFailedPage';
import { useReplacePage } from '@/components/navigation/useReplacePage';
import { usePersistFn } from '@/services/async/usePersistFn';
import { docQuery, snapshotToDataWithId } from '@/services/cloud';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { userBadgeQuery } from './userBadgesQuery';

const MISSING = 'Sorry, the badge you are trying to view does not exist or has been removed permanently. ';

const readBadge = async (userId: string | undefined, userBadgeId: string) => {
  // Without a connection, `get` would fail. A listener waits for the connection.
  const document = userId ? await firstValueFrom(docQuery(userBadgeQuery(userId, userBadgeId))) : undefined;
  if (!document?.exists) throw new Error(MISSING);
  return snapshotToDataWithId(document);
};

/** Opened by links to a badge. Loads the badge, and replaces itself with the badge's sheet. */
const UserBadgePageContent = ({
  userId,
  userBadgeId,
  scene = 'shared_link',
}: RootStackParamList['userBadge']) => {
  const replacePage = useReplacePage();
  const leave = useLeaveFailedPage();
  const open = usePersistFn(async (isOpen: () => boolean) => {
    try {
      const userBadge = await readBadge(userId, userBadgeId);
      const initialParams = { userId, userBadge, scene };
      if (isOpen()) replacePage('_appBottomSheet', { initialScreen: '_badgeDetail', initialParams });
    } catch (failure) {
      if (!isOpen()) return;
      void showAlert(errorMessage(failure));
      leave();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link to another badge has to load that one
  useEffect(() => {
    let isOpen = true;
    void open(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, [open, userId, userBadgeId, scene]);
  return <LinkLoading />;
};
export default UserBadgePageContent;
