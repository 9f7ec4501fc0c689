import { useLoading } from '@/components/actions/useLoading';
import { withConfirm } from '@/components/modals/withConfirm';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';

/** Functions that block and unblock users. Pages update by themselves, because they subscribe to the block list. */
export const useBlockUser = () => {
  const loading = useLoading();
  const { userService } = useServiceFactory();

  const change = async (send: () => Promise<unknown>, done: string) => {
    loading.show();
    try {
      await send();
      void showAlert(done);
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  };
  const requireMe = () => {
    const me = currentUserId();
    if (!me) void showAlert('You need to login first!');
    return me;
  };

  const blockUser = usePersistFn(async (blockedUserId: string) => {
    const userId = requireMe();
    if (!userId || !(await withConfirm({ title: 'Confirm', message: 'Are you sure to block this user? ' })))
      return;
    await change(
      () => userService.userApiControllerAddUserToBlockList({ userId, blockedUserId }),
      'Blocked!',
    );
  });
  const unblockUser = usePersistFn(async (blockedUserId: string) => {
    const userId = requireMe();
    if (!userId) return;
    await change(
      () => userService.userApiControllerRemoveUserFromBlockList({ userId, blockedUserId }),
      'Unblocked!',
    );
  });
  return { blockUser, unblockUser };
};
