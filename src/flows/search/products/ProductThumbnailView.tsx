import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductItemSourceEnum } from '@/api/enums/listings';
import { KesImage } from '@/components/images/KesImage';
import { dropShadow } from '@/components/layout/dropShadow';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { LiveShowLabel } from '@/flows/search/shows/LiveShowLabel';

interface ProductThumbnailViewProps {
  item: ProductItem;
  imageSize: number;
  style?: StyleProp<ViewStyle>;
}

export const ProductThumbnailView = ({ item, imageSize, style }: ProductThumbnailViewProps) => {
  const { rpx } = useResponsiveContext();
  const isDarkMode = useIsDarkMode();
  const isLive = item.source === ProductItemSourceEnum.LiveStream && !!item.liveStreamId;
  const frame = { width: imageSize, height: imageSize, borderRadius: rpx(8) };
  return (
    <View style={[styles.frame, frame, !isDarkMode && styles.light, isLive && !isDarkMode && glow, style]}>
      <KesImage
        uri={item.defaultImage}
        style={[
          StyleSheet.absoluteFill,
          styles.picture,
          { borderWidth: Math.max(1, rpx(1)), borderRadius: rpx(8) },
        ]}
      />
      {isLive && <LiveShowLabel style={[styles.label, { left: rpx(-2), top: rpx(-2) }]} />}
    </View>
  );
};

const glow = dropShadow(0, 0, 4, 'rgba(228, 255, 95, 0.9)');
const styles = StyleSheet.create({
  frame: { flexGrow: 0, flexShrink: 0 },
  light: { backgroundColor: '#fff' },
  picture: { borderColor: 'rgba(0,0,0,0.15)' },
  label: { position: 'absolute' },
});
