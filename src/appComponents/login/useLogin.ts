import type { Link } from '@/api/models/links';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { reportCampaignId } from '@/services/campaigns/reportCampaignId';
import { useCurrentShareLink } from '@/services/campaigns/useCurrentShareLink';
import { isWeb } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import type { LoginOptions } from './LoginOptions';
import { usePresentLogin } from './usePresentLogin';
import { useSafeTopNavigation } from './useSafeTopNavigation';

/** In ms. How long after the sign-in the web site recommends the app to a visitor from a campaign link. */
const APP_GUIDE_AFTER = 20_000;

interface LoginCallbacks {
  onLogin?: (campaignId?: string) => void;
  onLoggedIn?: (campaignId?: string) => void;
}

/** Presents the sign-in; visitors from a campaign link see it as a personal invitation. `login` never rejects. */
export const useLogin = ({ onLogin, onLoggedIn }: LoginCallbacks = {}) => {
  const [savedId] = useCurrentShareLink();
  const campaignId = savedId ?? undefined;
  const { linkService } = useServiceFactory();
  const { rpx } = useResponsiveContext();
  const presentLogin = usePresentLogin();
  const runWithRootStack = useSafeTopNavigation();

  const invitationOf = ({ profile }: Partial<Link>): LoginOptions =>
    profile
      ? {
          headerText: `Accept ${nicknameWithInitial(profile)}'s invitation to join Kvr`,
          headerTextStyle: { fontSize: rpx(14), fontFamily: FontFamily.SemiBold },
          avatar: profile.avatar,
        }
      : {};
  const welcome = (uid: string, linkId: string) => {
    void reportCampaignId(linkId);
    AnalyticEvents.default.campaignLinkSignUpPressed({ campaignId: linkId, uid });
    if (!isWeb) return;
    const recommendApp = () => runWithRootStack((rootStack) => rootStack.push('_guideToDownloadApp'));
    setTimeout(recommendApp, APP_GUIDE_AFTER);
  };

  const login = usePersistFn(async (options: LoginOptions = {}) => {
    onLogin?.(campaignId);
    let link: Partial<Link> = {};
    if (campaignId) {
      OnboardingStateManager.shared.appLaunchedWithCampaign(campaignId);
      link = await linkService.linksApiControllerGetLink({ linkId: campaignId }).catch(() => ({}));
    }
    try {
      await presentLogin({ ...invitationOf(link), ...options });
    } catch (failure) {
      return onErrorIgnore(failure);
    }
    const uid = currentUserId();
    if (!uid) return;
    if (campaignId) welcome(uid, campaignId);
    onLoggedIn?.(campaignId);
  });
  return { login };
};
