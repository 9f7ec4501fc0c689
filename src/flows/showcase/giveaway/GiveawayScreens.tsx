import { forOneUser } from '@/appComponents/login/SignedInOnly';
import { SuggestedGoBackButton } from '@/components/buttons/SuggestedGoBackButton';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { Listing } from '@/domain/listing/Listing';
import type { SendItem } from '@/domain/sendItem/SendItem';
import type { CreationParams, GiveawayParams, PrizeParams } from './GiveawayParams';

const headerLeft = () => <SuggestedGoBackButton />;
const overThePage = { title: '', headerTransparent: true, headerLeft };

/** The action sheet's screens for giveaways, from the form that creates one to the winner's answer. */
export const GiveawayScreens = {
  _giveaway_create: wrapLazyNavigatorScreen(
    lazy(() => import('./create/WiredCreateGiveawayPage')),
    { title: 'Giveaway' },
  ),
  _giveaway_selectListing: wrapLazyNavigatorScreen(
    lazy(() => import('./create/WiredSelectListingPage')),
    { title: 'Inventory' },
  ),
  _giveaway_selectVariant: wrapLazyNavigatorScreen(
    lazy(() => import('./create/WiredSelectVariantPage')),
    { ...overThePage, title: ' ' },
  ),
  _giveaway_detailAudience: wrapLazyNavigatorScreen(
    lazy(() => import('./audience/WiredAudienceGiveawayDetailPage')),
    overThePage,
  ),
  _giveaway_detailHost: wrapLazyNavigatorScreen(
    lazy(() => import('./host/WiredHostGiveawayDetailPage')),
    overThePage,
  ),
  _giveaway_listingDetail: wrapLazyNavigatorScreen(
    lazy(() => import('./detail/GiveawayListingDetailPage')),
    overThePage,
  ),
  _giveaway_entries: wrapLazyNavigatorScreen(
    lazy(() => import('./entries/WiredGiveawayEntriesListPage')),
    overThePage,
  ),
  _giveaway_winners: wrapLazyNavigatorScreen(
    lazy(() => import('./entries/WiredGiveawayWinnersListPage')),
    overThePage,
  ),
  _giveaway_selectWinner: wrapLazyNavigatorScreen(
    lazy(() => import('./host/WiredGiveawaySelectWinnerPage')),
    { title: 'Select Winner', headerLeft },
  ),
  _giveaway_confirmReceived: wrapLazyNavigatorScreen(
    forOneUser(lazy(() => import('./audience/WiredWinnerConfirmationPage'))),
    { title: 'Giveaway' },
  ),
  _activitiesHost: wrapLazyNavigatorScreen(
    lazy(() => import('./activity/WiredActivitiesHostPage')),
    { title: 'Activity' },
  ),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _giveaway_create: CreationParams & Partial<PrizeParams>;
    _giveaway_selectListing: CreationParams;
    _giveaway_selectVariant: CreationParams & { listing: Listing };
    _giveaway_detailAudience: GiveawayParams;
    _giveaway_detailHost: GiveawayParams;
    _giveaway_listingDetail: PrizeParams;
    _giveaway_entries: GiveawayParams;
    _giveaway_winners: GiveawayParams;
    _giveaway_selectWinner: GiveawayParams;
    _giveaway_confirmReceived: { giveawaySendItem: SendItem };
    _activitiesHost: undefined;
  }
}
