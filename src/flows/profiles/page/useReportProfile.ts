import { useReport } from '@/appComponents/reports/useReport';
import { useSelectReportReason } from '@/appComponents/reports/useSelectReportReason';
import { useLoading } from '@/components/actions/useLoading';
import { getProfileNickname } from '@/domain/profile/getProfileNickname';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

/** Asks for a reason, then reports the page's user. */
export const useReportProfile = () => {
  const { userId, profile, store } = useProfileContext();
  const selectReason = useSelectReportReason();
  const report = useReport(userId);
  const loading = useLoading();
  return usePersistFn(async () => {
    const reason = await selectReason();
    if (!reason) return;
    loading.show();
    try {
      await report({
        reason,
        reportFrom: { documentType: 'Profile', documentId: userId },
        reportContent: {
          contentType: 'Profile',
          documentId: userId,
          content: store?.name || getProfileNickname(profile),
        },
      });
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  });
};
