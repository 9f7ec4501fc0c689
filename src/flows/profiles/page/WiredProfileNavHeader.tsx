import { useBlockUser } from '@/appComponents/commonActions/useBlockUser';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { usePresentActionSheet } from '@/components/sheets/usePresentActionSheet';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useModerationConfig } from '@/services/publicConfig/useModerationConfig';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { ProfileNavHeader } from './ProfileNavHeader';
import { useReportProfile } from './useReportProfile';
import { useShareSellerProfile } from './useShareSellerProfile';

/** The user's name between the back button and a menu to share, block or report. */
export const WiredProfileNavHeader = ({ title }: { title?: string }) => {
  const { userId, profile, isSeller, isBlocked, embedded } = useProfileContext();
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const isMine = useCurrentUserId() === userId;
  const canBlock = useModerationConfig()?.user_blocking === true;
  const share = useShareSellerProfile();
  const report = useReportProfile();
  const { blockUser, unblockUser } = useBlockUser();
  const [presentActions, hasActions] = usePresentActionSheet({
    actions: [
      { type: 'share', title: 'Share Profile', hidden: !isSeller || isBlocked, onPress: share },
      {
        type: 'block',
        title: isBlocked ? 'Unblock this User' : 'Block this User',
        hidden: isMine || !canBlock,
        onPress: () => void (isBlocked ? unblockUser : blockUser)(userId),
      },
      {
        type: 'report',
        title: 'Report',
        danger: true,
        hidden: isMine || isBlocked,
        onPress: () => void report(),
      },
    ],
  });
  return (
    <ProfileNavHeader
      title={title ?? nicknameWithInitial(profile)}
      backButton={!embedded}
      moreButton={!embedded && hasActions}
      onGoBack={goBack}
      onMorePress={() => presentActions()}
    />
  );
};
