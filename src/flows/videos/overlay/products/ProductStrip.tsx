import { BlurView } from 'expo-blur';
import { ScrollView, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { VideoListing } from '@/domain/anyVideo/AnyVideo';
import { PriceInfo } from './PriceInfo';
import { ScrollViewMask } from './ScrollViewMask';
import { useScrollableMask } from './useScrollableMask';

export interface ProductStripStyles {
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

interface ProductStripProps extends ProductStripStyles {
  listings: VideoListing[];
  /** If set, this variant's name is shown before the product's. */
  variantId?: string;
  onPress?: (listing: VideoListing) => void;
}

const FADE = 0.05;

/** Products side by side, as wide as the `LayoutMeasurer` around them. */
export const ProductStrip = ({ listings, variantId, onPress, style, itemStyle }: ProductStripProps) => {
  const { rpx } = useResponsiveContext();
  const { width = 0 } = useParentLayout() ?? {};
  const { showTrailingMask, ...follow } = useScrollableMask({ orientation: 'horizontal' });
  if (!listings.length) return null;
  return (
    <ScrollViewMask
      trailingMask={showTrailingMask}
      orientation="horizontal"
      location={FADE}
      style={[{ width }, style]}
    >
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        {...follow}
        contentContainerStyle={[styles.grow, { paddingRight: width * FADE }]}
      >
        {listings.map((listing, place) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a clip may name one product twice
            key={place}
            accessibilityRole={onPress && 'button'}
            disabled={!onPress}
            onPress={() => onPress?.(listing)}
            style={[{ maxWidth: Math.min(rpx(250), width * 0.68), marginRight: rpx(10) }, itemStyle]}
          >
            <ProductCard listing={listing} variantId={variantId} />
          </TouchableOpacity>
        ))}
      </ScrollView>
    </ScrollViewMask>
  );
};

const ProductCard = ({ listing, variantId }: { listing: VideoListing; variantId?: string }) => {
  const { rpx } = useResponsiveContext();
  const variant = variantId && listing.variants?.find(({ id }) => id === variantId);
  return (
    <BlurView tint="light" intensity={40} style={[styles.card, { padding: rpx(5), borderRadius: rpx(8) }]}>
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <KesImage
        uri={listing.defaultImage}
        style={[styles.picture, { width: rpx(40), height: rpx(44), borderRadius: rpx(6) }]}
      />
      <View style={[styles.texts, { marginHorizontal: rpx(8), gap: rpx(3) }]}>
        <Typography.Text bold size={rpx(11)} lineHeight={rpx(14)} color={Colors.White} numberOfLines={2}>
          {variant ? `${variant.name} - ${listing.name}` : (listing.name ?? '')}
        </Typography.Text>
        <PriceInfo listing={listing} />
      </View>
    </BlurView>
  );
};

const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  card: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  // Keeps the white texts legible on light pictures.
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  picture: { flexShrink: 0, backgroundColor: Colors.Gray3 },
  texts: { flexShrink: 1 },
});
