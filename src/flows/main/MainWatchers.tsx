import { memo, Suspense } from 'react';
import { useCampaignTracker } from '@/appComponents/campaigns/useCampaignTracker';
import { WiredNotificationModal } from '@/appComponents/notifications/WiredNotificationModal';
import { usePresentSellerOnboardingWhenNeeded } from '@/appComponents/sellerOnboarding/presentSellerOnboarding';
import { useForceLogoutIfConnectPhoneIsInProgress } from '@/flows/onboarding/auth/connectPhone/useForceLogoutIfConnectPhoneIsInProgress';
import { TolvAgoraPictureInPictureResumeMonitor } from '@/flows/showcase/controls/TolvAgoraPictureInPictureResumeMonitor';
import { UseHook } from '@/services/async/UseHook';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { GlobalLoginReminder } from './GlobalLoginReminder';
import { InitialUrlHandler } from './InitialUrlHandler';
import { ResumeLiveStreamAlert } from './ResumeLiveStreamAlert';
import { useCampaignRestoreFromLaunch } from './useCampaignRestoreFromLaunch';
import { useNameOwnTab } from './useNameOwnTab';
import { useOnResumeOnboardingSteps } from './useOnResumeOnboardingSteps';

const CampaignTracker = ({ linkId }: { linkId?: string }) => {
  useCampaignTracker(linkId);
  return null;
};

/**
 * What runs in the background while the main page is mounted, in this order. Only the components in an inner `Suspense`
 * may wait for data.
 */
export const MainWatchers = memo(({ campaignId }: { campaignId?: string }) => (
  <Suspense>
    <CampaignTracker linkId={campaignId} />
    <UseHook hook={useCampaignRestoreFromLaunch} />
    <UseHook hook={useCurrentUserId} />
    <UseHook hook={useForceLogoutIfConnectPhoneIsInProgress} />
    <Suspense>
      <UseHook hook={useNameOwnTab} />
    </Suspense>
    <WiredNotificationModal />
    <ResumeLiveStreamAlert />
    <Suspense>
      <UseHook hook={useOnResumeOnboardingSteps} />
    </Suspense>
    <InitialUrlHandler />
    <TolvAgoraPictureInPictureResumeMonitor />
    <Suspense>
      <UseHook hook={usePresentSellerOnboardingWhenNeeded} />
      <GlobalLoginReminder />
    </Suspense>
  </Suspense>
));
