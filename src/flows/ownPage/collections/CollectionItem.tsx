import { memo } from 'react';
import { TouchableOpacity } from 'react-native';
import { resizeToListingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { CollectionEntry } from './collectionEntries';

interface CollectionItemProps {
  listing: CollectionEntry;
  columnPerRow: number;
  /** The row's height, whatever the name's length: the list computes its scroll positions from it. */
  height: number;
  onPress?: (listing: CollectionEntry) => void;
}

export const CollectionItem = memo(({ listing, columnPerRow, height, onPress }: CollectionItemProps) => {
  const { rpx } = useResponsiveContext();
  const { defaultImage, name } = listing.listingSnapshot;
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={name}
      disabled={!onPress}
      onPress={() => onPress?.(listing)}
      style={{ width: `${100 / columnPerRow}%`, minHeight: height, padding: rpx(4) }}
    >
      <KesImage
        uri={defaultImage}
        resizeTo={resizeToListingThumbnail(defaultImage)}
        decodeAsync
        decodeWidth={16}
        decodeHeight={16}
        style={{ width: '100%', aspectRatio: 1, borderRadius: rpx(8) }}
      />
      <Typography.Label numberOfLines={2} color="white" mt={rpx(4)}>
        {name}
      </Typography.Label>
    </TouchableOpacity>
  );
});
