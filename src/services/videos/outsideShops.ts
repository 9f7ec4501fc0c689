import { fetchWithTimeout, withTimeout } from '@/api/runtime';
import { MOST_PRODUCTS_OF_CLIP } from '@/domain/anyVideo/isDisplayableProduct';
import { config, localBackendUrl } from '@/services/environment';
import type { ClipMetaData, ClipProduct } from './ClipMediaItem';

const hostName = /^[a-z0-9]([a-z0-9-]*[a-z0-9])?(\.[a-z0-9]([a-z0-9-]*[a-z0-9])?)*$/i;

/** Shop names come from clips and links, which anybody can create: only a plain host name may go into a URL. */
const requireHost = (host: string) => {
  if (!hostName.test(host)) throw new Error('This shop can not be reached');
  return host;
};

/** The local backend stands in for the shops of its sample clips. */
const shopAddress = (host: string) =>
  localBackendUrl && host.endsWith('.example')
    ? `${localBackendUrl}/shops/${requireHost(host)}`
    : `https://${requireHost(host)}`;

const readJson = async <Result>(address: string, request?: RequestInit): Promise<Result> => {
  const response = await fetchWithTimeout(address, request);
  if (!response.ok) throw new Error(`The shop answered ${response.status}`);
  return withTimeout(() => response.json());
};

interface ShopifyProduct {
  id: string;
  handle: string;
  title?: string;
  description?: string;
  images?: { edges?: { node: { src?: string } }[] };
  /** `amount` is a decimal number in a string. */
  variants?: { edges?: { node: { price?: { amount: string; currencyCode: string } } }[] };
}
interface ShopifyResponse {
  data: { products: { edges: { node: ShopifyProduct }[] } };
}

export const getShopifyClipToken = (shopDomain: string) =>
  readJson<{ storefrontAccessToken: string }>(
    `${config.storeFrontBaseUrl}/app-config/mobile-app/${requireHost(shopDomain)}`,
  );

/** The price of the first variant. The app only shows prices in dollars. */
const priceOf = ({ variants }: ShopifyProduct) => {
  const price = variants?.edges?.[0]?.node.price;
  return price?.currencyCode === 'USD' ? Number(price.amount) : undefined;
};

export const transformShopifyProductResponseData = (
  shopDomain: string,
  edges: { node: ShopifyProduct }[],
): ClipProduct[] =>
  edges.map(({ node }) => ({
    id: node.id,
    name: node.title,
    description: node.description,
    defaultImage: node.images?.edges?.[0]?.node.src,
    shopifyProductId: node.id,
    shopifyProductHandle: node.handle,
    shopifyProductUrl: `${shopAddress(shopDomain)}/products/${node.handle}`,
    price: priceOf(node),
    quantity: 0,
  }));

export const shopifyClipProducts = async (shopDomain: string, search: string, storefrontToken: string) => {
  const query = `{ products(first: 100, query: ${JSON.stringify(search)}) { edges { node {
    id handle title description
    images(first: 10) { edges { node { src } } }
    variants(first: 50) { edges { node { id title price { amount currencyCode } } } }
  } } } }`;
  const { data } = await readJson<ShopifyResponse>(`${shopAddress(shopDomain)}/api/2023-01/graphql.json`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'X-Shopify-Storefront-Access-Token': storefrontToken,
    },
    body: JSON.stringify({ query }),
  });
  return transformShopifyProductResponseData(shopDomain, data.products.edges);
};

/** The products of a clip as the shop sells them now. */
export const currentShopifyProducts = async (shopDomain: string, products: ClipMetaData['products']) => {
  const { storefrontAccessToken } = await getShopifyClipToken(shopDomain);
  const shown = (products ?? []).slice(0, MOST_PRODUCTS_OF_CLIP);
  const search = shown.map((product) => `id:${product?.shopifyProductId}`).join(' OR ');
  return shopifyClipProducts(shopDomain, search, storefrontAccessToken);
};

type PartnerProduct = ClipProduct & { slug?: string; images?: { url?: string }[] };

const partnerShop = (subdomain: string) => shopAddress(`${subdomain}.${config.zqAppDomainUrl}`);

export const zqClipProducts = async (subdomain: string, productId: string | number) => {
  const address = `${partnerShop(subdomain)}/api/products/${encodeURIComponent(productId)}`;
  return (await readJson<{ data: PartnerProduct }>(address)).data;
};

/** The partner shop's subdomain is the end of the seller's id. Products without a `productId` become undefined. */
export const getZqClipProducts = (sellerId: string, products: ClipMetaData['products']) => {
  const subdomain = sellerId.slice(sellerId.lastIndexOf('_') + 1);
  return Promise.all(
    (products ?? []).slice(0, MOST_PRODUCTS_OF_CLIP).map(async (stored) => {
      if (!stored?.productId) return undefined;
      const product = await zqClipProducts(subdomain, stored.productId);
      return {
        ...product,
        defaultImage: product.images?.[0]?.url ?? '',
        zqProductUrl: `${partnerShop(subdomain)}/products/${product.slug}`,
      };
    }),
  );
};
