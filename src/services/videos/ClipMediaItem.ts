import type { ProfileItem, StoreListingItem, WireDate } from '@/api/models/records';
import type { ClipFileType } from '@/domain/anyVideo/AnyVideo';

/** A product as it is stored with a clip. For clips of external shops it has the link to the product there. */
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
  products?: (ClipProduct | null | undefined)[] | null;
  product?: ClipProduct;
  createdAt?: WireDate;
  updatedAt?: string;
  /** "uploading", "uploaded", "processed". */
  status?: string;
  isPrivate?: boolean | null;
  /** The service sends paths below the item's `cdnUrl`. `processResponseData` turns the first three into full URLs. */
  videoURL?: string;
  processedURL?: string;
  thumbnailURL?: string;
  videoCoverUrl?: string;
  gifURL?: string;
  shopifyDomain?: string | null;
  available?: boolean;
}

/** A clip as the clips service stores it. */
export interface ClipMediaItem {
  metaIdentifier: string;
  fileType?: ClipFileType;
  cdnUrl?: string | null;
  createdAt?: WireDate;
  metaData: ClipMetaData;
}

export interface ClipPage {
  items: ClipMediaItem[];
  count?: number;
  /** The cursor of the next page. Send it back unchanged. */
  lastEvaluatedKey?: string;
}
