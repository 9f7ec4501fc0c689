import type { Account, Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import type { EditListingRequest, ListingRequest } from '@/api/models/listings';
import type { Listing } from '@/domain/listing/Listing';
import { type Fields, readField } from '@/wire/documents';
import { Timestamp } from '@/wire/values';
import { checkListing } from './checkListing';
import { listingCopies } from './listingCopies';

/** Returns the seller's id; refuses everybody but the seller. */
const checkSeller = (me: Account | null, sellerId: unknown) => {
  if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
  return me.uid === sellerId
    ? me.uid
    : refuse('PERMISSION_DENIED', 'Only the seller can change these listings.');
};
const checkHost = (me: Account | null, documents: Documents, liveStreamId: string) => {
  const show =
    documents.get(`liveStreams/${liveStreamId}`) ?? refuse('NOT_FOUND', 'This show does not exist.');
  return checkSeller(me, readField(show, 'primary.userId'));
};

const find = (documents: Documents, path: string) =>
  documents.get(path) ?? refuse('NOT_FOUND', 'This listing does not exist.');

const now = () => Timestamp.now();

/** The fields that a seller can set; the server sets the others. */
const sellerFields: (keyof ListingRequest)[] = [
  'name',
  'description',
  'defaultImage',
  'extraImages',
  'price',
  'discountPrice',
  'quantity',
  'sku',
  'variants',
  'skuAttributes',
  'dims',
  'weight',
  'shippingFee',
  'shippingSurcharge',
  'maximumPurchaseQuantity',
  'enableFlatRateShipping',
  'enableMaximumPurchaseQuantity',
  'nontaxable',
  'taxCode',
];
const contentOf = (request: ListingRequest) => {
  checkListing(request);
  return Object.fromEntries(sellerFields.map((field) => [field, request[field]]));
};

const create = (documents: Documents, collection: string, request: ListingRequest, sellerId: string) =>
  documents.add(collection, {
    ...contentOf(request),
    sellerId,
    status: 'active',
    createdAt: now(),
    updatedAt: now(),
  });

/** The stock that the seller has entered, less what was sold since the editor was opened. */
const stockAfter = (wanted?: number | null, seen?: number | null, stored?: number | null) =>
  typeof wanted === 'number' && typeof seen === 'number' && typeof stored === 'number'
    ? Math.max(0, wanted - (seen - stored))
    : (wanted ?? undefined);

const quantityOf = (variants: Listing['variants'], variantId: string) =>
  variants?.find(({ id }) => id === variantId)?.quantity;

const edit = (documents: Documents, path: string, request: EditListingRequest) => {
  const stored = find(documents, path);
  const { quantity, variants }: Partial<Listing> = stored;
  const { currentQuantity, currentVariants } = request;
  documents.set(path, {
    ...stored,
    ...contentOf(request),
    quantity: stockAfter(request.quantity, currentQuantity, quantity),
    variants: request.variants?.map((variant) => ({
      ...variant,
      quantity: stockAfter(
        variant.quantity,
        quantityOf(currentVariants, variant.id),
        quantityOf(variants, variant.id),
      ),
    })),
    updatedAt: now(),
  });
};

/** Copies the stock of the `edited` listing to all its other copies, as they sell the same product. */
const shareStock = (documents: Documents, sellerId: string, listingId: string, edited: string) => {
  const { quantity, variants }: Partial<Listing> = find(documents, edited);
  for (const { path, listing } of listingCopies(documents, sellerId, listingId)) {
    const counted = listing.variants?.map((variant) => ({
      ...variant,
      quantity: quantityOf(variants, variant.id) ?? variant.quantity,
    }));
    if (counted?.length) documents.update(path, { variants: counted });
    else if (!variants?.length) documents.update(path, { quantity });
  }
};

/** Copies inventory listings to the top of another collection, in this order. Existing copies stay unchanged. */
const copy = (documents: Documents, storeId: string, listingIds: string[], collection: string) => {
  const missing = listingIds.filter((id) => !documents.has(`${collection}/${id}`));
  const found = missing.map((id): [string, Fields] => [
    id,
    find(documents, `stores/${storeId}/listings/${id}`),
  ]);
  const top = Date.now();
  found.forEach(([id, listing], place) => {
    documents.set(`${collection}/${id}`, {
      ...listing,
      createdAt: Timestamp.fromMillis(top - place),
      updatedAt: now(),
    });
  });
};

export const listingHandlers: Handlers = {
  storeListingApiControllerCreateStoreListing: ({ params, me, market: { documents } }) => {
    const seller = checkSeller(me, params.storeId);
    return { id: create(documents, `stores/${seller}/listings`, params.createStoreListingRequest, seller) };
  },
  storeListingApiControllerEditStoreListing: ({ params, me, market: { documents } }) => {
    const { storeId, listingId, editStoreListingRequest } = params;
    checkSeller(me, storeId);
    const kept = `stores/${storeId}/listings/${listingId}`;
    edit(documents, kept, editStoreListingRequest);
    const shown = `stores/${storeId}/publicListings/${listingId}`;
    if (documents.has(shown)) edit(documents, shown, editStoreListingRequest);
    shareStock(documents, storeId, listingId, kept);
  },
  storeListingApiControllerDeleteStoreListing: ({ params: { storeId, listingId }, me, market }) => {
    checkSeller(me, storeId);
    for (const collection of ['listings', 'publicListings'])
      market.documents.delete(`stores/${storeId}/${collection}/${listingId}`);
  },

  storePublicListingApiControllerBatchAddStorePublicListing: ({ params, me, market: { documents } }) => {
    const { storeId, batchAddStorePublicListingRequest } = params;
    checkSeller(me, storeId);
    copy(
      documents,
      storeId,
      batchAddStorePublicListingRequest.listingIds,
      `stores/${storeId}/publicListings`,
    );
  },
  storePublicListingApiControllerBatchDeleteStorePublicListing: ({ params, me, market: { documents } }) => {
    checkSeller(me, params.storeId);
    for (const id of params.batchDeleteStorePublicListingRequest.listingIds)
      documents.delete(`stores/${params.storeId}/publicListings/${id}`);
  },

  livestreamListingApiControllerAddListingsInBatch: ({ params, me, market: { documents } }) => {
    const { liveStreamId, addListingsToLiveStreamInBatchDto } = params;
    const seller = checkHost(me, documents, liveStreamId);
    copy(
      documents,
      seller,
      addListingsToLiveStreamInBatchDto.listingIds,
      `liveStreams/${liveStreamId}/listings`,
    );
  },
  livestreamListingApiControllerCreateLiveStreamListingBySeller: ({ params, me, market: { documents } }) => {
    const { liveStreamId, createLiveStreamListingRequest } = params;
    const seller = checkHost(me, documents, liveStreamId);
    // Sellers pick products for auctions, gifts and giveaways from their inventory, so it needs the new one too.
    const id = create(documents, `stores/${seller}/listings`, createLiveStreamListingRequest, seller);
    copy(documents, seller, [id], `liveStreams/${liveStreamId}/listings`);
  },
  livestreamListingApiControllerEditStoreListing: ({ params, me, market: { documents } }) => {
    const { liveStreamId, listingId, editLiveStreamListingRequest } = params;
    const seller = checkHost(me, documents, liveStreamId);
    const shown = `liveStreams/${liveStreamId}/listings/${listingId}`;
    edit(documents, shown, editLiveStreamListingRequest);
    shareStock(documents, seller, listingId, shown);
  },
  livestreamListingApiControllerDeleteLiveStreamListing: ({ params, me, market: { documents } }) => {
    checkHost(me, documents, params.liveStreamId);
    documents.delete(`liveStreams/${params.liveStreamId}/listings/${params.listingId}`);
  },
};
