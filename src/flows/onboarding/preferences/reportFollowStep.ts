import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';

export const reportFollowStep = async (type: 'picked' | 'skipped', storeCount: number) => {
  const linkId = await getSavedShareLinkId();
  AnalyticEvents.default.onboardingSignupStoresFollowedFinished({ linkId, storeCount, type });
};
