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
  onPress?: (listing: CollectionEntry) => void;
}

export const CollectionItem = memo(({ listing, columnPerRow, onPress }: CollectionItemProps) => {
  const { rpx } = useResponsiveContext();
  const { defaultImage, name } = listing.listingSnapshot;
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={name}
      disabled={!onPress}
      onPress={() => onPress?.(listing)}
      style={{ width: `${100 / columnPerRow}%`, padding: rpx(4) }}
    >
      <KesImage
        uri={defaultImage}
        resizeTo={resizeToListingThumbnail(defaultImage)}
        decodeAsync
        decodeWidth={16}
        decodeHeight={16}
        style={{ width: '100%', aspectRatio: 1, borderRadius: rpx(8) }}
      />
      <Typography.Label numberOfLines={2} color="white" mt={rpx(4)} style={{ minHeight: rpx(32) }}>
        {name}
      </Typography.Label>
    </TouchableOpacity>
  );
});
