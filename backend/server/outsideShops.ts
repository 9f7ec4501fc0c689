import type { Documents } from '@backend/market';
import { readRecord } from '@backend/rest/parameters';
import { refuse } from '@backend/rest/refusal';
import { drawPage, escapeHtml } from '@backend/signIn/page';
import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import type { Listing } from '@/domain/listing/Listing';

export const OUTSIDE_SHOPS = '/shops/';

/** Returns a product's variants in the format of the shops' API. A product without variants is its own only variant. */
const variantsOf = (listing: Listing) => {
  const { id, name, variants } = listing;
  return (variants?.length ? variants : [{ id, name }]).map((variant) => ({
    node: {
      id: variant.id,
      title: variant.name,
      price: { amount: String(getVariantCurrentPrice(listing, variant.id)), currencyCode: 'USD' },
    },
  }));
};

/** Stands in for the web shops whose products some clips show. A shop "store.….example" sells that store's listings. */
export const createOutsideShops = (documents: Documents) => async (request: Request) => {
  const [host = '', ...rest] = new URL(request.url).pathname.slice(OUTSIDE_SHOPS.length).split('/');
  const path = rest.join('/');
  // A storefront's token is public: it only identifies the shop.
  if (host === 'app-config') return Response.json({ storefrontAccessToken: rest.at(-1) });

  const products = documents
    .list(`stores/${host.split('.')[0]}/publicListings`)
    .map(({ id, data }) => ({ ...data, id }) as Listing);
  if (path.endsWith('/graphql.json')) {
    const { query }: { query?: unknown } = await readRecord(request);
    const wanted = [...String(query).matchAll(/id:([\w-]+)/g)].map(([, id]) => id);
    const edges = products
      .filter(({ id }) => wanted.includes(id))
      .map((listing) => ({
        node: {
          id: listing.id,
          handle: listing.id,
          title: listing.name,
          description: listing.description,
          images: { edges: [{ node: { src: listing.defaultImage } }] },
          variants: { edges: variantsOf(listing) },
        },
      }));
    return Response.json({ data: { products: { edges } } });
  }

  const product =
    products.find(({ id }) => id === rest.at(-1)) ?? refuse('NOT_FOUND', 'The shop has no such product.');
  const { id, name = '', variants, defaultImage = '' } = product;
  const price = getVariantCurrentPrice(product, variants?.[0]?.id);
  if (path.startsWith('api/'))
    return Response.json({ data: { id, slug: id, name, price, images: [{ url: defaultImage }] } });
  return drawPage(
    escapeHtml(name),
    `<img src="${escapeHtml(defaultImage)}" alt="" width="100%"><p>This page stands in for ${escapeHtml(host)}, where it is sold.</p>`,
  );
};
