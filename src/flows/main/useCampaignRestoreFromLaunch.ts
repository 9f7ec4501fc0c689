import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { EMPTY, filter, first, map, switchMap, tap } from 'rxjs';
import { isFocusedIn$ } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { isNotNull } from '@/domain/basics/isNotNull';
import { findReceivedGift } from '@/flows/referralGifting/entry/findReceivedGift';
import { forgetCampaignId } from '@/services/campaigns/forgetCampaignId';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { reportCampaignId } from '@/services/campaigns/reportCampaignId';
import { savedCampaignId$ } from '@/services/campaigns/savedCampaignId$';
import { signedUpUserId$ } from '@/services/campaigns/signedUpUserId$';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { isHomeCoveredSoon } from '@/services/linking/initialUrlState';
import { useWiredGetReferralGiftLink } from '@/services/referrals/referralGiftingLink$';

/**
 * Once the user has signed up, reports the share link of an earlier visit, whichever page is in front. If the link
 * brings a gift, also opens the gift's page: the link's own page, which would do that, is gone after a reload during
 * the sign-up.
 */
export const useCampaignRestoreFromLaunch = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const rootStack = useRootNavigation();
  const getGiftLink = useWiredGetReferralGiftLink();

  useEffect(() => {
    const isInFront$ = isFocusedIn$(navigation);
    const bringIn = async (linkId: string) => {
      if (!(await reportCampaignId(linkId))) return undefined;
      const isGift = await getGiftLink(linkId);
      const gift = isGift && (await findReceivedGift('', { isOnItsWay: true }));
      // Nobody asked for the gift's page, so it doesn't open for a gift that has expired.
      return { linkId, gift: gift && gift.expiredAt.toMillis() > Date.now() ? gift : undefined };
    };
    const following = signedUpUserId$
      .pipe(
        switchMap((uid) => (uid ? getSavedShareLinkId() : EMPTY)),
        tap((linkId) => linkId && void reportCampaignId(linkId)),
        switchMap(() => isInFront$.pipe(first(Boolean))),
        switchMap(getSavedShareLinkId),
        switchMap((linkId) => (linkId ? bringIn(linkId) : EMPTY)),
        filter(isNotNull),
        switchMap((brought) =>
          isInFront$.pipe(
            first((isInFront) => isInFront && !isHomeCoveredSoon()),
            map(() => brought),
          ),
        ),
        // Only while the link is still saved: its own page may have shown the gift meanwhile.
        filter(({ linkId }) => savedCampaignId$.value === linkId),
      )
      .subscribe({
        next: ({ linkId, gift }) => {
          forgetCampaignId(linkId);
          if (gift) rootStack.push('_referralGiftingClaimGift', { receivedReferralGift: gift });
        },
        error: onErrorIgnore,
      });
    return () => following.unsubscribe();
  }, [navigation, rootStack, getGiftLink]);
};
