import type { MyCollectionItem } from './myCollectionItems';
import { type ShareCardProps, SharePicker } from './SharePicker';
import { LISTING_CARD_RATIO, ShareStoreListingCell } from './ShareStoreListingCell';
import { useMyCollections } from './useMyCollections';

export interface ShareCollectionParams {
  sellerId?: string;
  onShare: (items: MyCollectionItem[]) => void;
}

const CollectionItemCell = ({ item, selected }: ShareCardProps<MyCollectionItem>) => (
  <ShareStoreListingCell item={item.listing} selected={selected} />
);

const ShareCollectionPageContent = ({ sellerId, onShare }: ShareCollectionParams) => (
  <SharePicker
    title="My Collection"
    noun="item"
    emptyText="There're no collection items for sharing right now. "
    pagination={useMyCollections({ sellerId })}
    Card={CollectionItemCell}
    aspectRatio={LISTING_CARD_RATIO}
    onShare={onShare}
  />
);
export default ShareCollectionPageContent;
