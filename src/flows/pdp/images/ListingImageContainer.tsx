import { memo, type ReactNode, useMemo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { ImageCarousel } from '@/components/photoViewer/ImageCarousel';
import type { Listing } from '@/domain/listing/Listing';
import { ListingImageView } from './ListingImageView';
import { SizingGuideIcon } from './SizingGuideIcon';
import { usePreviewImage } from './usePreviewImage';

interface ListingImageContainerProps extends Omit<ViewProps, 'children'> {
  listing: Listing;
  width: number;
  height: number;
  typeBadge?: ReactNode;
  floatingActions?: ReactNode;
  onImageBeenSwipe?: () => void;
  onImageBeenFullScreen?: () => void;
}

/** A product's pictures, with the badge and the buttons that float over them. */
export const ListingImageContainer = memo(
  ({
    listing,
    width,
    height,
    typeBadge,
    floatingActions,
    onImageBeenSwipe,
    onImageBeenFullScreen,
    style,
    ...view
  }: ListingImageContainerProps) => {
    const { rpx } = useResponsiveContext();
    const previewImage = usePreviewImage();
    const { defaultImage, extraImages, sizingGuideImage, defaultSizingGuideImage } = listing;
    const images = useMemo(
      () => [...new Set([defaultImage ?? '', ...(extraImages ?? [])])].filter(Boolean),
      [defaultImage, extraImages],
    );
    const sizingGuide = sizingGuideImage || defaultSizingGuideImage;
    return (
      <View {...view} style={[{ width, height }, style]}>
        <ImageCarousel
          images={images}
          width={width}
          height={height}
          resizeMode="contain"
          renderImage={(page) => <ListingImageView url={page.url} width={page.width} height={page.height} />}
          onImageBeenSwipe={onImageBeenSwipe}
          onImageBeenFullScreen={onImageBeenFullScreen}
        />
        <View
          pointerEvents="box-none"
          style={[styles.corner, { right: rpx(10), bottom: rpx(10), gap: rpx(10) }]}
        >
          {floatingActions}
          {sizingGuide && (
            <Center.Touchable
              accessibilityRole="button"
              aria-label="Sizing guide"
              onPress={() => previewImage({ imageUrls: [sizingGuide], index: 0 })}
              style={[styles.guide, { width: rpx(44), height: rpx(44), borderRadius: rpx(22) }]}
            >
              <SizingGuideIcon size={rpx(30)} />
            </Center.Touchable>
          )}
        </View>
        {typeBadge && <View style={[styles.badge, { top: rpx(14), right: rpx(10) }]}>{typeBadge}</View>}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  badge: { position: 'absolute' },
  guide: { backgroundColor: Colors.White, boxShadow: '0px 2px 10px rgba(0, 0, 0, 0.18)' },
});
