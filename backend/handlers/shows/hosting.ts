import type { Account, Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Listing } from '@/domain/listing/Listing';
import { maxAvailableQuantity } from '@/domain/listing/listingStock';
import { type Fields, readField } from '@/wire/documents';
import { isId } from '@/wire/paths';

export const hostOf = (documents: Documents, liveStreamId: string) => {
  const show =
    documents.get(`liveStreams/${liveStreamId}`) ?? refuse('NOT_FOUND', 'This show does not exist.');
  return readField(show, 'primary.userId');
};

export const isStreamer = (show: Fields, me: Account | null) =>
  me !== null && [readField(show, 'primary.userId'), readField(show, 'secondary.userId')].includes(me.uid);

export const requireHost = (documents: Documents, liveStreamId: string, me: Account | null) => {
  const { uid } = requireUser(me);
  if (uid !== hostOf(documents, liveStreamId)) refuse('PERMISSION_DENIED', 'Only the host can do this.');
  return uid;
};

/** Returns a live or an upcoming show by its path, like "liveStreams/id". */
export const findAnyShow = (documents: Documents, show: string) =>
  documents.get(show) ?? refuse('NOT_FOUND', 'This show does not exist.');

/** Returns the user id of a live show's host, or of the seller who has announced an upcoming show. */
export const sellerOfShow = (documents: Documents, show: string) => {
  const document = findAnyShow(documents, show);
  return String(readField(document, 'primary.userId') ?? document.userId);
};

export const requireShowSeller = (documents: Documents, show: string, me: Account | null) => {
  const { uid } = requireUser(me);
  if (uid !== sellerOfShow(documents, show)) refuse('PERMISSION_DENIED', 'Only the host can do this.');
  return uid;
};

interface HostListing {
  liveStreamId: string;
  host: string;
  listingId: string;
}

/** Finds a listing in the show, or else in the host's inventory. */
export const findHostListing = (
  documents: Documents,
  { liveStreamId, host, listingId }: HostListing,
): Listing | undefined => {
  if (!isId(listingId)) return undefined;
  const stored =
    documents.get(`liveStreams/${liveStreamId}/listings/${listingId}`) ??
    documents.get(`stores/${host}/listings/${listingId}`);
  return stored && { ...stored, id: listingId };
};

export const checkVariant = ({ variants }: Listing, variantId: string | undefined) => {
  if (variants?.length && !variants.some(({ id, hidden }) => id === variantId && !hidden))
    refuse('INVALID_ARGUMENT', 'Please select a variant.', badRequest('variantId'));
};

/** Refuses a prize or an auctioned product that is sold out: its winner would wait for it in vain. */
export const requireInStock = (listing: Listing, variantId?: string) => {
  if (maxAvailableQuantity(listing, variantId) === 0)
    refuse('FAILED_PRECONDITION', 'This product is sold out.');
};
