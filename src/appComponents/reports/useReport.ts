import { firstValueFrom } from 'rxjs';
import { useLoading } from '@/components/actions/useLoading';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { cloud, serverNow } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';

export interface ReportDetails {
  reason: string;
  /** Where the content was shown. */
  reportFrom: { documentType: string; documentId: string };
  reportContent: { contentType: string; documentId: string; content?: string };
}

/** `reports/{id}`: written once, never read by the app. */
interface ContentReport extends ReportDetails {
  createdAt: unknown;
  reporterId: string;
  targetId: string;
  reporterProfile: Profile;
  targetProfile: Profile;
}

const isProfile = (profile: Profile | null): profile is Profile =>
  profile !== null && Object.keys(profile).some((field) => field !== 'id');

/** Returns a function that reports a user's content to the operators. */
export const useReport = (targetUserId: string | undefined) => {
  const loading = useLoading();
  return usePersistFn(async (details: ReportDetails) => {
    const reporterId = currentUserId();
    if (!reporterId || !targetUserId) {
      showAlert('You need to login first before reporting this content');
      return;
    }
    const targetProfile = await firstValueFrom(userProfile$(targetUserId));
    const reporterProfile = await firstValueFrom(currentUserProfile$);
    if (reporterId === targetUserId || !isProfile(targetProfile) || !isProfile(reporterProfile)) return;
    loading.show();
    try {
      await cloud
        .firestore()
        .collection<ContentReport>('reports')
        .add({
          createdAt: serverNow,
          reporterId,
          targetId: targetUserId,
          reporterProfile,
          targetProfile,
          ...details,
        });
      showAlert('Thank you for your report, we will process it shortly');
    } finally {
      loading.hide();
    }
  });
};
