import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { resizeToListingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingName } from '@/components/listings/ListingName';
import { useProductNameHeight } from '@/components/listings/useProductNameHeight';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';

const SLOTS = [0, 1, 2, 3];
const GAP = 4;

const StoreFavIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Gray2,
  shapes: (color) => (
    <LinePath
      d="M5 11.5V20h14v-8.5M10 20v-5h4v5M3 9l2-5h14l2 5a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0Z"
      color={color}
      width={1.5}
    />
  ),
});

interface StoreFavoriteCellProps {
  size: number;
  /** Number of products on the storefront. */
  count: number;
  previewImages: string[];
}

/** Shows some of the storefront's products, and opens the page where the seller chooses them. */
export const StoreFavoriteCell = ({ size, count, previewImages }: StoreFavoriteCellProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  const nameHeight = useProductNameHeight();
  const side = Math.floor((size - 3 * GAP) / 2);
  const slot = { width: side, height: side, borderRadius: rpx(6) };
  return (
    <TouchableOpacity
      role="button"
      aria-label={`Storefront (${count})`}
      onPress={() => navigation.push('settings', { screen: '_storefrontListings' })}
      style={{ width: size, height: size + nameHeight }}
    >
      <View style={[styles.card, { height: size, borderRadius: rpx(8) }]}>
        {SLOTS.map((place) =>
          previewImages[place] ? (
            <KesImage
              key={place}
              uri={previewImages[place]}
              resizeTo={resizeToListingThumbnail(previewImages[place])}
              style={slot}
            />
          ) : (
            <Center key={place} style={[slot, styles.empty]}>
              <StoreFavIcon size={side / 2} />
            </Center>
          ),
        )}
      </View>
      <Center style={[styles.badge, { minWidth: rpx(24), height: rpx(24), borderRadius: rpx(12) }]}>
        <Typography.Label bold size={rpx(11)} color={Colors.Black}>
          {count}
        </Typography.Label>
      </Center>
      <ListingName style={styles.name}>Storefront</ListingName>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'center',
    gap: GAP,
    backgroundColor: '#161616',
  },
  empty: { backgroundColor: Colors.Gray1 },
  badge: { position: 'absolute', top: GAP, right: GAP, paddingHorizontal: 6, backgroundColor: Colors.Lime },
  name: { color: Colors.White },
});
