/*
 * Builds the menu of a chat room, with entries for the other user's profile, the notification
 * settings, and blocking. Whom these concern comes from the room's context, so the hook works only
 * inside a room. The entry for blocking stays hidden until a moderation config that enables it is
 * available.
 */
import { useBlockUser } from '@/appComponents/commonActions/useBlockUser';
import { useIsUserBlocked } from '@/appComponents/commonActions/useIsUserBlocked';
import { usePresentActionSheet } from '@/components/sheets/usePresentActionSheet';
import { useChatRoom } from '@/flows/community/chat/actions/useChatRoom';
import { useModerationConfig } from '@/services/publicConfig/useModerationConfig';
import { useChatContext } from './ChatContext';

/** Returns a function that opens the action sheet of the "More" button in a room's header. */
export const useRoomActionSheet = () => {
  const { targetUserId, targetUserProfile } = useChatContext();
  const { openUserProfile, openNotificationSettings } = useChatRoom();
  const { blockUser, unblockUser } = useBlockUser();
  const isBlocked = useIsUserBlocked(targetUserId);
  const [present] = usePresentActionSheet({
    actions: [
      { type: 'view-profile', title: 'View Profile', onPress: () => openUserProfile(targetUserProfile) },
      { type: 'notification-settings', title: 'Notification Settings', onPress: openNotificationSettings },
      {
        type: 'block-user',
        title: isBlocked ? 'Unblock this User' : 'Block this User',
        danger: true,
        hidden: !useModerationConfig()?.user_blocking,
        // Branches on the same `isBlocked` as the title, so the entry does what it says: for a
        // blocked user it reads 'Unblock this User' and calls `unblockUser`.
        onPress: () => (isBlocked ? unblockUser : blockUser)(targetUserId),
      },
    ],
  });
  return present;
};
