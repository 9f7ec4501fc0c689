import type { ProfileItem, StoreListingItem, WireDate } from '@/api/models/records';
import type { ClipFileType } from '@/domain/anyVideo/AnyVideo';

/** A product as the clip keeps it. Clips of outside shops keep what leads there. */
export type ClipProduct = StoreListingItem & {
  shopifyProductId?: string;
  shopifyProductHandle?: string;
  shopifyProductUrl?: string;
  /** The product's id in a partner's shop. */
  productId?: string | number;
};

export interface ClipMetaData {
  /** The item's `metaIdentifier` again. */
  id?: string;
  profile?: ProfileItem;
  sellerId?: string;
  avatar?: string;
  userType?: string;
  videoTitle?: string;
  videoDescription?: string;
  products?: (ClipProduct | null | undefined)[];
  product?: ClipProduct;
  createdAt?: WireDate;
  updatedAt?: string;
  /** "uploading", "uploaded", "processed". */
  status?: string;
  isPrivate?: boolean | null;
  /** Paths below the item's `cdnUrl`, as the service sends them; whole addresses once completed. */
  videoURL?: string;
  processedURL?: string;
  thumbnailURL?: string;
  videoCoverUrl?: string;
  gifURL?: string;
  shopifyDomain?: string;
  available?: boolean;
}

/** One clip as the media service keeps it. */
export interface ClipMediaItem {
  metaIdentifier: string;
  fileType?: ClipFileType;
  cdnUrl?: string;
  createdAt?: WireDate;
  metaData: ClipMetaData;
}

export interface ClipPage {
  items: ClipMediaItem[];
  count?: number;
  /** Asks for the next page; whatever it holds goes back as it came. */
  lastEvaluatedKey?: string;
}
