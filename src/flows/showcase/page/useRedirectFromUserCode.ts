import { firstValueFrom } from 'rxjs';
import { useUserProfileHandlerFactory } from '@/appComponents/commonActions/useUserProfileHandlerFactory';
import { profileFromUrlCode$ } from '@/appComponents/currentShow/fromUrlCode$';
import type { ScreenLinkIdParams } from '@/components/navigation/ScreenLinkIdParams';
import { useReplacePage } from '@/components/navigation/useReplacePage';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useUrlCodeInfo } from '@/flows/showcase/context/useUrlCodeInfo';
import { snapshotToDataWithId } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useGetShowFn } from './useGetShowFn';

const LISTING = 'listing_';

const isUrlCodeBelongsUser = async (code: string) =>
  SpecialUrlCode.isCurrentShowSpecialUrlCode(code)
    ? SpecialUrlCode.isProfile(code)
    : Boolean(await firstValueFrom(profileFromUrlCode$(code)));

/**
 * Redirects to home if the code belongs to a user without a store, and to a seller's product if the link names one.
 * Resolves to true if it has redirected.
 */
export const useRedirectFromUserCode = (link: ScreenLinkIdParams) => {
  const replacePage = useReplacePage();
  const getShow = useGetShowFn();
  const { listingFirestoreHelper } = useServiceFactory();
  const { urlCode, reelOnly, present } = useUrlCodeInfo();
  const openProfile = useUserProfileHandlerFactory({
    target: 'profile',
    handle: ({ type, params }) => replacePage(type, params),
  });

  const findListing = async (sellerId: string) => {
    if (!present?.startsWith(LISTING)) return null;
    const listingId = present.slice(LISTING.length);
    return firstValueFrom(listingFirestoreHelper.getStorePublicListing(sellerId, listingId)).catch(
      (failure) => {
        onErrorIgnore(failure);
        return null;
      },
    );
  };

  return async () => {
    const [isUsers, show] = await Promise.all([isUrlCodeBelongsUser(urlCode), getShow(urlCode, reelOnly)]);
    // An event takes precedence over a seller with the same code.
    if (!isUsers || show?.type === 'event') return false;
    const seller = show && showInfo(show).exists ? CurrentShow.getSeller(show) : null;
    if (!seller) {
      replacePage('home', { ...link, state: undefined });
      return true;
    }
    const listing = await findListing(seller.id);
    if (!listing) return false;
    await openProfile(seller, {
      ...link,
      initialTab: 'Main',
      initialNavigateTarget: { target: 'listing', listing: snapshotToDataWithId(listing) },
    });
    return true;
  };
};
