import { useEffect } from 'react';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { reportCampaignId } from '@/services/campaigns/reportCampaignId';
import { savedCampaignId$ } from '@/services/campaigns/savedCampaignId$';
import { currentUserId } from '@/services/session/currentUserId';

/**
 * Reports the campaign link that opened a page, or saves it until the user signs in.
 * `linkId` is the page's URL parameter "c".
 */
export const useCampaignTracker = (linkId?: string) => {
  useEffect(() => {
    if (!linkId) return;
    if (currentUserId()) return void reportCampaignId(linkId);
    savedCampaignId$.next(linkId);
    OnboardingStateManager.shared.appLaunchedWithCampaign(linkId);
  }, [linkId]);
};
