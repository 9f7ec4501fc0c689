import { addToBalance } from '@backend/handlers/stores/payouts';
import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, Suspense } from 'react';
import { AppState, Text, View } from 'react-native';
import { GlobalSearchContextProvider } from '@/appComponents/search/GlobalSearchContext';
import { AppLayoutProvider } from '@/components/layout/AppLayoutContext';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { letPageLoad } from '@/components/layout/layOutPage';
import { nest } from '@/components/layout/nest';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { AudioController } from '@/components/playback/AudioController';
import IntegrationPage from '@/flows/catalog/shopify/IntegrationPage';
import { DiscoveryCategoryContent } from '@/flows/discovery/category/DiscoveryCategoryContent';
import { ContentRows } from '@/flows/discovery/page/ContentRows';
import { AvailableShowsContentProvider } from '@/flows/discovery/rows/availableShows/AvailableShowsContentProvider';
import { FeaturedProductsContentProvider } from '@/flows/discovery/rows/featuredProducts/FeaturedProductsContentProvider';
import { AllShowsContentProvider } from '@/flows/discovery/rows/showLists/AllShowsContentProvider';
import { TopClipsDiscoveryContent } from '@/flows/discovery/rows/topVideos/TopClipsDiscoveryContent';
import { useContentProviders } from '@/flows/discovery/rows/useContentProviders';
import { MyFollows } from '@/flows/ownPage/sections/MyFollows';
import { StoreFrontContextProvider } from '@/flows/ownPage/storefront/StoreFrontContextProvider';
import StorefrontHomeTabContent from '@/flows/ownPage/storefront/StorefrontHomeTabContent';
import StoreListingDetailPageContent from '@/flows/pdp/storeListing/StoreListingDetailPageContent';
import { WiredBuyerProfileHeaderUserInfo } from '@/flows/profiles/header/WiredBuyerProfileHeaderUserInfo';
import SellerPayoutMethodPage from '@/flows/seller-application/payouts/SellerPayoutMethodPage';
import WiredActivitiesForSellerPage from '@/flows/settings/activity/WiredActivitiesForSellerPage';
import { GlobalShoppingContextProvider } from '@/flows/shop/GlobalShoppingContext';
import { useSearchProducts } from '@/flows/shop/grid/useSearchProducts';
import { ShopGrid } from '@/flows/shop/page/ShopGrid';
import { ShoppingContextProvider } from '@/flows/shop/ShoppingContext';
import SharedReviewPageContent from '@/flows/videos/linked/SharedReviewPageContent';
import ZQClipsPageContent from '@/flows/videos/linked/ZQClipsPageContent';
import { provideCloud } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { Timestamp } from '@/wire/values';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/components/playback/Video', () => ({ Video: () => null }));
AppState.currentState = 'active';

const hub = createHub();
const { documents } = hub;
routeFetchToHub(hub);
const answer = globalThis.fetch;

const now = Timestamp.now();
const mug = { name: 'Mug', price: 28, createdAt: now, updatedAt: now };
const goLive = () =>
  documents.set('liveStreams/kiln', {
    title: 'Kiln opening',
    permission: 'all',
    createdAt: now,
    primary: {
      userId: 'theo',
      profile: { id: 'theo', storeFrontName: 'Theo' },
      status: { initialized: true, finished: false, aborted: false },
    },
  });

let window: Awaited<ReturnType<typeof openSignedIn>>;
beforeAll(async () => {
  documents.set('config/public_config', {});
  documents.set('profiles/ines', { storeFrontName: 'Kiln & Co' });
  documents.set('privateProfiles/ines', {});
  documents.set('stores/ines', { name: 'Kiln & Co', profile: { id: 'ines' } });
  documents.set('profiles/theo', { storeFrontName: 'Theo' });
  documents.set('stores/theo', { name: 'Theo', profile: { id: 'theo' } });
  documents.set('categoryDiscoveryRows/row', { categoryIds: ['clay'] });
  documents.set('categorizedResources/1', { categoryId: 'clay', storeId: 'theo' });
  documents.set('upcomingShows/next', { userId: 'ines' });
  documents.set('upcomingShows/next/giveawayItems/1', {
    sellerId: 'ines',
    status: 'created',
    title: 'Free mug',
    listing: mug,
    source: { type: 'upcomingShow', upcomingShowId: 'next' },
    createdAt: now,
  });
  documents.set('featuredListings/mug', { position: 1, storeId: 'ines', listingId: 'mug' });
  window = provideCloud(await openSignedIn(hub, 'ines')) as typeof window;
});
beforeEach(() => {
  documents.set('stores/ines/publicListings/mug', { ...mug, quantity: 3 });
  documents.delete('liveStreams/kiln');
});

const sell = () => documents.set('stores/ines/publicListings/mug', { quantity: 2 }, { merge: true });

const rows = [AvailableShowsContentProvider, AllShowsContentProvider, FeaturedProductsContentProvider];
const Discovery = () => <ContentRows providers={useContentProviders(rows)} width={390} bottomSpace={0} />;
const Products = () => <ShopGrid products={useSearchProducts({ limit: 10 })} query="" />;
const Shop = () =>
  nest(
    <GlobalSearchContextProvider />,
    <GlobalShoppingContextProvider />,
    <ShoppingContextProvider />,
    <Products />,
  );

const Page = createStackNavigator();
const open = (Content: ComponentType) => {
  const Screen = wrapNavigatorScreen(() => (
    <LayoutMeasurer>
      <Content />
    </LayoutMeasurer>
  ));
  render(
    nest(
      <View />,
      <Suspense />,
      <ServiceFactoryProvider />,
      <AppLayoutProvider />,
      <NavigationContainer>
        <Page.Navigator>
          <Page.Screen name="page" component={Screen} />
        </Page.Navigator>
      </NavigationContainer>,
    ),
  );
};

test.each<[string, ComponentType, RegExp, () => unknown, RegExp]>([
  ['the shop', Shop, /^3$/, sell, /^2$/],
  [
    'a product',
    () => <StoreListingDetailPageContent storeId="ines" listingId="mug" />,
    /^\$28.00$/,
    () => documents.set('stores/ines/publicListings/mug', { price: 25 }, { merge: true }),
    /^\$25.00$/,
  ],
  ['the featured products', Discovery, /3 left/, sell, /2 left/],
  ['the live shows', Discovery, /Mug/, goLive, /Kiln opening/],
  [
    'a category',
    () => <DiscoveryCategoryContent categoryId="row" width={390} />,
    /nothing here right now/,
    goLive,
    /LIVE/,
  ],
  [
    "a profile's follower count",
    () => <WiredBuyerProfileHeaderUserInfo profile={{ id: 'theo' }} />,
    /Followers: 0/,
    () => documents.set('userStats/theo', { followerCount: 1 }),
    /Followers: 1/,
  ],
  [
    "a seller's follower list",
    () => <MyFollows type="followers" />,
    /Followers/,
    () => {
      documents.set('profiles/bo', { firstName: 'Bo' });
      documents.set('profiles/bo/followings/ines', { createdAt: now });
    },
    /^Bo/,
  ],
  [
    "a seller's new orders",
    () => (
      <StoreFrontContextProvider>
        <StorefrontHomeTabContent />
      </StoreFrontContextProvider>
    ),
    /FOLLOWERS/,
    () => documents.set('orders/1', { sellerId: 'ines', buyerId: 'bo', status: 'created', createdAt: now }),
    /You have 1 new orders/,
  ],
  [
    "a seller's balance",
    SellerPayoutMethodPage,
    /^\$0.00$/,
    () => addToBalance(documents, 'ines', 12),
    /^\$12.00$/,
  ],
  [
    'the Shopify connection',
    IntegrationPage,
    /Inactive/,
    () => documents.set('stores/ines/shopifyStores/kiln', {}),
    /^Active/,
  ],
  [
    "a seller's giveaways",
    WiredActivitiesForSellerPage,
    /Ongoing/,
    () => documents.set('upcomingShows/next/giveawayItems/1', { status: 'canceled' }, { merge: true }),
    /Cancelled/,
  ],
])(
  'a change to %s while offline appears once the connection is back',
  async (_, Content, before, change, after) => {
    open(Content);
    await letPageLoad();
    await screen.findAllByText(before);
    window.transport.cut();
    globalThis.fetch = () => Promise.reject(new Error('offline'));
    change();
    await letPageLoad();
    expect(screen.queryByText(after)).toBeNull();
    expect(screen.getAllByText(before)).not.toHaveLength(0);
    globalThis.fetch = answer;
    await act(async () => window.transport.mend());
    await letPageLoad();
    await screen.findAllByText(after);
  },
);

const BuyerName = () => <Text>{useObservable(userProfile$('bo'), 'buyer')?.firstName}</Text>;
const Review = () => nest(<AudioController />, <SharedReviewPageContent id="praise" />);
const ShopClip = () => nest(<AudioController />, <ZQClipsPageContent sellerId="ines" clipId="glaze" />);

test.each<[string, ComponentType, RegExp, RegExp]>([
  ['a page that reads a live document', BuyerName, /^Loading$/, /^Bo$/],
  ["a link to a customer's review", Review, /^Loading$/, /Love it/],
  ["a link to a clip in a partner's shop", ShopClip, /^Oops!$/, /Glaze day/],
  ['the newest clips', () => <TopClipsDiscoveryContent />, /^Oops!/, /Kiln & Co/],
])(
  '%s, opened offline, is not blank, and loads once the connection is back',
  async (_, Content, before, after) => {
    documents.set('profiles/bo', { firstName: 'Bo' });
    documents.set('messages/praise', {
      purpose: 'review',
      available: true,
      emoji: 'heart_eyes',
      createdAt: now,
    });
    documents.set('clips/glaze', {
      sellerId: 'ines',
      fileType: 'clips',
      createdAt: now,
      metaData: {
        videoTitle: 'Glaze day',
        status: 'processed',
        products: [],
        profile: { id: 'ines', storeFrontName: 'Kiln & Co' },
      },
    });
    window.transport.cut();
    globalThis.fetch = () => Promise.reject(new Error('offline'));
    open(Content);
    await letPageLoad();
    const count = () => screen.queryAllByLabelText(before).length + screen.queryAllByText(before).length;
    await waitFor(() => expect(count()).toBeGreaterThan(0), { timeout: 3000 });
    globalThis.fetch = answer;
    await act(async () => window.transport.mend());
    await letPageLoad();
    await screen.findAllByText(after);
  },
);
