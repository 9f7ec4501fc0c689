import { act, render, renderHook, screen } from '@testing-library/react-native';
import { BehaviorSubject } from 'rxjs';
import { APIErrorWrapper } from '@/api/errors';
import type { RootNavigation } from '@/components/navigation/routes';
import type { Listing } from '@/domain/listing/Listing';
import { ContentRows } from '@/flows/discovery/page/ContentRows';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { FeaturedProductsContentProvider } from './FeaturedProductsContentProvider';
import { fetchFeaturedProducts } from './fetchFeaturedProducts';
import { ProductInfoOverlays } from './ProductInfoOverlays';
import { useFeaturedProducts } from './useFeaturedProducts';

const mockAnswer = jest.fn();
const mockIsVisible$ = new BehaviorSubject(true);
jest.mock('@/components/navigation/useIsPageVisible$', () => ({ useIsPageVisible$: () => mockIsVisible$ }));
jest.mock('@/components/navigation/useOnPageReturn', () => ({ useOnPageReturn: () => {} }));
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => ({ discoveryService: { discoveryApiControllerGetFeaturedListings: mockAnswer } }),
}));
jest.mock('./useOpenFeaturedProduct', () => ({ useOpenFeaturedProduct: () => () => {} }));
jest.mock('./WiredProductSellerInfo', () => ({ WiredProductSellerInfo: () => null }));

const REFRESH = 300_000;
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const goods = (count: number, sellerId = 'ann') =>
  Array.from({ length: count }, (_, i) => ({ id: `${sellerId}-${i}`, name: `Of ${sellerId}`, sellerId }));

beforeEach(() => {
  jest.useFakeTimers();
  mockAnswer.mockReset();
});
afterEach(() => jest.useRealTimers());

test('all pages come from one response, and stay visible during a refresh, even if it fails', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  mockAnswer.mockResolvedValue(goods(50));
  const { result } = renderHook(() => useFeaturedProducts({}, () => {}));
  await wait(REFRESH - 100);
  const page = result.current.products.length;
  for (const pages of [2, 3]) {
    act(() => void result.current.loadMore());
    await wait(150);
    expect(result.current.products).toHaveLength(pages * page);
  }
  // The first load and the refresh: further pages need no request.
  expect(mockAnswer).toHaveBeenCalledTimes(2);

  mockAnswer.mockRejectedValueOnce(new Error('no network'));
  await wait(REFRESH);
  expect(result.current.products).toHaveLength(3 * page);
  expect(log).toHaveBeenCalledWith(expect.stringContaining('error load featured products: no network'));
  mockAnswer.mockResolvedValue(goods(1));
  await wait(REFRESH);
  expect(result.current.products).toHaveLength(1);
});

test('products that failed to load appear soon after the server has recovered, not at the next refresh', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockAnswer.mockRejectedValueOnce(new Error('Internal server error')).mockResolvedValue(goods(1));
  const onLoaded = jest.fn();
  const { result } = renderHook(() => useFeaturedProducts({}, onLoaded));
  await wait(0);
  await wait(60_000);
  expect(result.current.products).toHaveLength(1);
  // The failed request must not count as an empty row, or the page would say that there is nothing.
  expect(onLoaded.mock.calls).toEqual([[true]]);
});

test('products that the server refuses count as none, and are not requested every minute', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockAnswer.mockRejectedValue(new APIErrorWrapper('NOT_FOUND', 'There is no such event'));
  const onLoaded = jest.fn();
  renderHook(() => useFeaturedProducts({}, onLoaded));
  await wait(REFRESH - 100);
  expect(mockAnswer).toHaveBeenCalledTimes(1);
  expect(onLoaded.mock.calls).toEqual([[false]]);
});

test('when its only seller is blocked, the row disappears and the page shows that it is empty', async () => {
  mockAnswer.mockResolvedValue(goods(1, 'bo'));
  const page = (...blocked: string[]) => {
    const options = { blockedUserIdSet: new Set(blocked) };
    const row = new FeaturedProductsContentProvider({} as ServiceFactory, {} as RootNavigation, options);
    return <ContentRows providers={[row]} width={390} bottomSpace={0} />;
  };
  const nothing = () => screen.queryByText("There's nothing here right now");
  render(page());
  expect(nothing()).toBeNull();
  await wait(0);
  expect(screen.getByText('Of bo')).toBeOnTheScreen();
  expect(nothing()).toBeNull();
  screen.rerender(page('bo'));
  await wait(0);
  expect(screen.queryByText(/Of bo|Featured Products/)).toBeNull();
  expect(nothing()).toBeOnTheScreen();
});

test('a product in a show of an unknown type does not hide the other products of an event', async () => {
  const rows = ['liveStream', 'auctionHouse'].map((type) => ({
    type,
    liveStreamId: 'kiln',
    listingId: `of-${type}`,
    listing: { name: 'Mug', storeId: 'ann' },
  }));
  const discoveryService = { discoveryApiControllerShowBannerProducts: async () => ({ data: rows }) };
  const services = { discoveryService } as unknown as ServiceFactory;
  const products = await fetchFeaturedProducts(services, { eventId: 'market' });
  expect(products.map(({ listing }) => listing.id)).toEqual(['of-liveStream']);
});

test.each<[Partial<Listing>, string[]]>([
  [{ price: 30 }, ['$30']],
  [{ price: 30, quantity: 4, discountPrice: 24 }, ['$30', '$24']],
  [{ price: 30, quantity: 3 }, ['3 left', '$30']],
  [{ price: 30, quantity: 0, discountPrice: 24 }, ['SOLD OUT']],
  [{ price: 0 }, ['FREE']],
])('the picture of a listing with %j has the labels %j', (listing, texts) => {
  render(<ProductInfoOverlays listing={listing as Listing} isLiveShow={false} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children.replace('.00', ''))).toEqual(texts);
});
