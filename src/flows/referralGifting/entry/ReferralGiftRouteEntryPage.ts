import { useEffect } from 'react';
import { filter, firstValueFrom } from 'rxjs';
import { useCampaignTracker } from '@/appComponents/campaigns/useCampaignTracker';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useLoading } from '@/components/actions/useLoading';
import type { RootStackParamList } from '@/components/navigation/routes';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import type { SentReferralGift } from '@/domain/referral/referralGifts';
import { sleep } from '@/services/async/sleep';
import { forgetCampaignId } from '@/services/campaigns/forgetCampaignId';
import { reportCampaignId } from '@/services/campaigns/reportCampaignId';
import { signedUpUserId$ } from '@/services/campaigns/signedUpUserId$';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useWiredGetReferralGiftLink } from '@/services/referrals/referralGiftingLink$';
import { isId } from '@/wire/paths';
import { findReceivedGift } from './findReceivedGift';

/** In ms. The sign-in must not open the moment that a visitor arrives. */
const PAUSE_BEFORE_LOGIN = 1000;

/** The page that gift links open. Renders nothing: asks visitors to sign in, and then opens the claim flow instead. */
const ReferralGiftRouteEntryPage = ({ id, c }: RootStackParamList['referralGifting']) => {
  const rootStack = useRootNavigation();
  const loading = useLoading(useSafeNavBack({ fallbackToHome: true }));
  const presentLogin = usePresentLogin();
  const getLink = useWiredGetReferralGiftLink();
  const isFocused$ = useIsPageFocused$();
  const code = typeof c === 'string' && isId(c) && isId(id) ? c : undefined;
  useCampaignTracker(code);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another link restarts it
  useEffect(() => {
    let isCurrent = true;
    const whileLoading = <Result>(work: Promise<Result>) => {
      loading.show();
      return work.finally(loading.hide);
    };
    // Waits until this page is in front: the sign-in takes a moment to close, and a new user's sign-up may follow it.
    const inFront = () => firstValueFrom(isFocused$.pipe(filter(Boolean)), { defaultValue: false });

    const findGift = async () => {
      if (!code) return undefined;
      const isVisitor = !(await whileLoading(firstValueFrom(signedUpUserId$)));
      if (isVisitor) {
        const [link] = await whileLoading(Promise.all([getLink(code), sleep(PAUSE_BEFORE_LOGIN)]));
        if (!isCurrent) return undefined;
        await presentLogin({ avatar: link?.profile?.avatar });
        await inFront();
      }
      void reportCampaignId(code);
      return isCurrent ? whileLoading(findReceivedGift(id, { isOnItsWay: isVisitor })) : undefined;
    };
    const goOn = async (receivedReferralGift: SentReferralGift | undefined) => {
      await inFront();
      if (!isCurrent) return;
      if (receivedReferralGift && code) {
        void reportCampaignId(code).then((isDone) => isDone && forgetCampaignId(code));
        rootStack.replace('_referralGiftingClaimGift', { receivedReferralGift });
      } else if (rootStack.canGoBack()) rootStack.popToTop();
      else rootStack.replace('home');
    };
    findGift().then(goOn, (failure) => {
      onErrorIgnore(failure);
      return goOn(undefined);
    });
    return () => {
      isCurrent = false;
    };
  }, [id, code]);
  return null;
};
export default ReferralGiftRouteEntryPage;
