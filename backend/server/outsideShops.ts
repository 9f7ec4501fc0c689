import type { Documents } from '@backend/market';
import { readRecord } from '@backend/rest/parameters';
import { refuse } from '@backend/rest/refusal';
import { drawPage, escapeHtml } from '@backend/signIn/page';
import type { Listing } from '@/domain/listing/Listing';

export const OUTSIDE_SHOPS = '/shops/';

/** Plays the web shops whose products some clips show. A shop "store.….example" sells that store's public listings. */
export const createOutsideShops = (documents: Documents) => async (request: Request) => {
  const [host = '', ...rest] = new URL(request.url).pathname.slice(OUTSIDE_SHOPS.length).split('/');
  const path = rest.join('/');
  // A storefront's token is public: it only says which shop is asked.
  if (host === 'app-config') return Response.json({ storefrontAccessToken: rest.at(-1) });

  const products = documents
    .list(`stores/${host.split('.')[0]}/publicListings`)
    .map(({ id, data }) => ({ ...data, id }) as Listing);
  if (path.endsWith('/graphql.json')) {
    const { query }: { query?: unknown } = await readRecord(request);
    const wanted = [...String(query).matchAll(/id:([\w-]+)/g)].map(([, id]) => id);
    const edges = products
      .filter(({ id }) => wanted.includes(id))
      .map(({ id, name, description, defaultImage }) => ({
        node: {
          id,
          handle: id,
          title: name,
          description,
          images: { edges: [{ node: { src: defaultImage } }] },
        },
      }));
    return Response.json({ data: { products: { edges } } });
  }

  const product =
    products.find(({ id }) => id === rest.at(-1)) ?? refuse('NOT_FOUND', 'The shop has no such product.');
  const { id, name = '', price, defaultImage = '' } = product;
  if (path.startsWith('api/'))
    return Response.json({ data: { id, slug: id, name, price, images: [{ url: defaultImage }] } });
  return drawPage(
    escapeHtml(name),
    `<img src="${escapeHtml(defaultImage)}" alt="" width="100%"><p>This page stands in for ${escapeHtml(host)}, where it is sold.</p>`,
  );
};
