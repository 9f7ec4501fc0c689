import { recordTip } from '@backend/handlers/orders/tips';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type PropsWithChildren, type ReactElement, type ReactNode, Suspense } from 'react';
import { Alert, View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { AppLayoutProvider } from '@/components/layout/AppLayoutContext';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { letPageLoad } from '@/components/layout/layOutPage';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import ShareStoreListingPageContent from '@/flows/community/chat/pickers/ShareStoreListingPageContent';
import { TopClipsDiscoveryContent } from '@/flows/discovery/rows/topVideos/TopClipsDiscoveryContent';
import WiredLiveViewerSelectorPage from '@/flows/golive/viewers/WiredLiveViewerSelectorPage';
import { ProfileContext, type ProfileContextValue } from '@/flows/profiles/context/ProfileContext';
import SellerStorefrontTabContent from '@/flows/profiles/storefrontTab/SellerStorefrontTabContent';
import { FeaturedStoreList } from '@/flows/search/accounts/FeaturedStoreList';
import TipJarOrderHistory from '@/flows/settings/tips/TipJarOrderHistory';
import { WiredReviews } from '@/flows/showcase/commentMenu/details/WiredReviews';
import { WiredCommentList } from '@/flows/showcase/comments/WiredCommentList';
import { provideCloud } from '@/services/cloud';
import { useIsCreator } from '@/services/publicConfig/useIsCreator';
import { useVideoConfig } from '@/services/publicConfig/useVideoConfig';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';
import { Timestamp } from '@/wire/values';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/components/playback/Video', () => ({ Video: () => null }));
jest.spyOn(Alert, 'alert').mockImplementation(() => {});
jest.spyOn(console, 'error').mockImplementation();

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const answer = globalThis.fetch;

const now = Timestamp.now();
const store = { name: 'Kiln & Co', profile: { id: 'ines', storeFrontName: 'Kiln & Co' } };
documents.set('config/public_config', {});
documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
documents.set('profiles/ines', { storeFrontName: 'Kiln & Co' });
documents.set('stores/ines', store);
documents.set('stores/ines/publicListings/mug', { name: 'Mug', price: 28, createdAt: now, updatedAt: now });
documents.set('featuredStores/ines', { position: 1, userId: 'ines', store });
documents.set('liveStreams/kiln/viewers/bob', { isWatching: true, username: 'bob', firstName: 'Bob' });
documents.set('liveStreams/kiln/comments/1', {
  type: 'comment',
  visibility: 'all',
  userId: 'bob',
  content: 'Lovely glaze',
  createdAt: now,
});
documents.set('clips/1', {
  sellerId: 'ines',
  fileType: 'clips',
  createdAt: '2031-05-01',
  metaData: { status: 'processed', profile: store.profile },
});
recordTip(documents, { tipperId: 'ann', recipientId: 'ines', total: 5, createdAt: now });

const show = CurrentShow.LiveShow.create({
  id: 'kiln',
  primary: { userId: 'ines', profile: { id: 'ines' } },
} as LiveStream);
const profilePage = { userId: 'ines', profile: { id: 'ines' }, containerWidth: 360, params: {} };

const Page = createStackNavigator();
/** Loads the user's data first: in the app that happens long before a connection is lost. */
const SignedIn = ({ children }: PropsWithChildren) => {
  useIsCreator();
  useVideoConfig();
  useCurrentUserReadonlyProfile();
  return children;
};
const app = (list: ReactNode) =>
  nest(
    <View />,
    <Suspense />,
    <ServiceFactoryProvider />,
    <CurrentShowProvider show={show} />,
    <AppLayoutProvider />,
    <SignedIn />,
    <ShowCaseNavigatorProvider />,
    <NavigationContainer>
      <Page.Navigator>
        <Page.Screen name="page">{() => <LayoutMeasurer>{list}</LayoutMeasurer>}</Page.Screen>
      </Page.Navigator>
    </NavigationContainer>,
  );

const goOffline = () => {
  window.transport.cut();
  globalThis.fetch = () => Promise.reject(new Error('offline'));
};
const comeBack = () => {
  globalThis.fetch = answer;
  return act(async () => window.transport.mend());
};
afterEach(comeBack);

test.each<[string, ReactElement, RegExp]>([
  [
    "a seller's storefront",
    <ProfileContext key="" value={profilePage as unknown as ProfileContextValue}>
      <SellerStorefrontTabContent />
    </ProfileContext>,
    /Mug/,
  ],
  [
    'the products to share',
    <ShareStoreListingPageContent key="" sellerId="ines" onShare={() => {}} />,
    /Mug/,
  ],
  ['the featured stores', <FeaturedStoreList key="" />, /Kiln & Co/],
  ['the tips', <TipJarOrderHistory key="" type="sent" />, /Kiln & Co/],
  [
    "the host's list of viewers",
    <WiredLiveViewerSelectorPage key="" liveStreamId="kiln" onSubmit={() => {}} />,
    /bob/i,
  ],
  ["a show's comments", <WiredCommentList key="" />, /Lovely glaze/],
  [
    "a comment author's reviews",
    <WiredReviews
      key=""
      profile={{ id: 'bob' }}
      containerWidth={300}
      onReviewPress={() => {}}
      onMoreReviewsPress={() => {}}
    />,
    /No reviews right now/,
  ],
  ['the newest clips', <TopClipsDiscoveryContent key="" />, /Kiln & Co/],
])('%s, opened offline, can be loaded with "Retry" once the connection is back', async (_, list, row) => {
  await window.auth.signInWithCustomToken(accounts.customToken('ann'));
  render(app(null));
  await letPageLoad();
  goOffline();
  screen.rerender(app(list));
  await letPageLoad();
  const retry = await screen.findByText('Retry');
  expect(screen.queryByText(row)).toBeNull();
  await comeBack();
  fireEvent.press(retry);
  await letPageLoad();
  await screen.findByText(row);
  expect(screen.queryByText('Retry')).toBeNull();
});
