import { AnyVideoType, type KesClipVideoInfo, type VideoListing } from '@/domain/anyVideo/AnyVideo';
import { isDisplayableClip } from '@/domain/anyVideo/isDisplayableClip';
import { isDisplayableProduct, MOST_PRODUCTS_OF_CLIP } from '@/domain/anyVideo/isDisplayableProduct';
import { storeListingItemToListing } from '@/services/converters/listings';
import { profileItemToProfile } from '@/services/converters/profiles';
import { timestampFromDate } from '@/services/converters/timestampFromDate';
import { makeDebug } from '@/services/debug';
import type { ClipMediaItem, ClipMetaData, ClipProduct } from './ClipMediaItem';

const debug = makeDebug('clips-api');

const pictures = /\.(jpe?g|png|gif|webp|heif|avif|tiff|bmp)$/i;
const films = /\.(mp4|mov|m4v|3gp|webm|flv|gifv|avi|qt|m3u8|wmv|yuv|m4p|f4v)$/i;

const ifFileIs = (kind: RegExp, address: string | undefined) => {
  if (!address) return undefined;
  try {
    return kind.test(new URL(address).pathname) ? address : undefined;
  } catch (failure) {
    debug.error('"%s" is no address: ', address, failure);
    return undefined;
  }
};

/** A product of an external shop keeps its link, because it is sold there. */
export const kesClipProductInfoToKesClipListing = (
  shopDomain: string | null | undefined,
  product: ClipProduct,
): VideoListing => {
  const {
    shopifyProductId: productId,
    shopifyProductHandle: productHandle,
    shopifyProductUrl: productUrl,
    ...item
  } = product;
  const listing = storeListingItemToListing(item);
  return shopDomain && productId && productHandle && productUrl
    ? { ...listing, shopifyProductInfo: { shopDomain, productId, productHandle, productUrl } }
    : listing;
};

/** The clips service doesn't validate products, so a seller can put anything into them: drop the unusable ones. */
export const listingsOfClip = ({
  products,
  product,
  shopifyDomain,
}: Pick<ClipMetaData, 'products' | 'product' | 'shopifyDomain'>) =>
  (products ?? [product])
    .filter((item): item is ClipProduct => isDisplayableProduct(item))
    .slice(0, MOST_PRODUCTS_OF_CLIP)
    .map((item) => kesClipProductInfoToKesClipListing(shopifyDomain, item));

export const clipSearchResultItemToKesClipVideoInfo = ({
  metaIdentifier,
  fileType,
  cdnUrl,
  createdAt,
  metaData,
}: ClipMediaItem): KesClipVideoInfo => {
  if (!isDisplayableClip(metaData)) throw new Error('This clip can not be shown');
  const { profile, sellerId, status = 'uploaded', videoURL, processedURL, thumbnailURL } = metaData;
  return {
    key: metaIdentifier,
    id: metaIdentifier,
    clipId: metaIdentifier,
    type: AnyVideoType.Clips,
    author: profile && { ...profileItemToProfile(profile), id: sellerId ?? profile.id },
    fileType,
    cdnUrl: cdnUrl ?? undefined,
    videoURL: status === 'processed' && processedURL ? processedURL : videoURL,
    originalVideoURL: videoURL,
    videoTitle: metaData.videoTitle,
    videoDescription: metaData.videoDescription,
    gifURL: ifFileIs(pictures, metaData.gifURL),
    thumbnailURL: ifFileIs(pictures, thumbnailURL),
    videoCoverUrl: ifFileIs(films, thumbnailURL),
    upvoteCount: 0,
    available: metaData.available,
    createdAt: timestampFromDate(createdAt ?? metaData.createdAt),
    listings: listingsOfClip(metaData),
    status,
    visibility: metaData.isPrivate === true ? 'private' : 'public',
  };
};

/** Converts a page of clips. Leaves out those that can't be shown, so that one broken clip doesn't hide the others. */
export const clipsOfPage = (items: ClipMediaItem[]): KesClipVideoInfo[] =>
  items.flatMap((item) => {
    try {
      return clipSearchResultItemToKesClipVideoInfo(item);
    } catch (failure) {
      debug.error('the clip %s is left out: ', item.metaIdentifier, failure);
      return [];
    }
  });
