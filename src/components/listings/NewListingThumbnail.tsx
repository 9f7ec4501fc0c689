import { memo, type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Listing } from '@/domain/listing/Listing';
import { ListingName } from './ListingName';
import { ListingThumbnailImage } from './ListingThumbnailImage';
import { useProductNameHeight } from './useProductNameHeight';

interface NewListingThumbnailProps {
  listing: Pick<Listing, 'defaultImage' | 'name'>;
  imageSize: number;
  imageOverlay?: ReactNode;
  nameStyle?: StyleProp<TextStyle>;
  /** Shown after the name. */
  nameSuffix?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A product tile without badges of its own: only `imageOverlay` lies over the picture. */
export const NewListingThumbnail = memo(
  ({ listing, imageSize, imageOverlay, nameStyle, nameSuffix, onPress, style }: NewListingThumbnailProps) => {
    const { rpx } = useResponsiveContext();
    const height = imageSize + useProductNameHeight();
    return (
      <TouchableOpacity onPress={onPress} disabled={!onPress} style={style}>
        <View style={[styles.tile, { width: imageSize, height }]}>
          <ListingThumbnailImage listing={listing} size={imageSize} overlay={imageOverlay} />
          <StackLayout direction="row" spacing={rpx(4)} style={styles.nameRow}>
            <ListingName style={[styles.name, nameStyle]}>{listing.name}</ListingName>
            {nameSuffix}
          </StackLayout>
        </View>
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  nameRow: { alignSelf: 'stretch' },
  name: { flex: 1 },
});
