import { memo, type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { KesImage, type KesImageProps } from '@/components/images/KesImage';
import { FullScreenPhotoViewer } from '@/components/photoViewer/FullScreenPhotoViewer';
import { PageIndicator } from './PageIndicator';
import { useContainerWidth } from './useContainerWidth';

/** Also the least height of the pictures on a product's page. */
export const kDefaultImageCarouselHeight = 303;

type PictureLook = Pick<KesImageProps, 'resizeMode' | 'blurhashResizeMode' | 'blurhashVisibility'>;
interface CarouselPage extends PictureLook {
  url: string;
  width: number;
  height: number;
}

interface ImageCarouselProps extends PictureLook {
  images: string[];
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  renderImage?: (page: CarouselPage) => ReactNode;
  onImageBeenSwipe?: () => void;
  onImageBeenFullScreen?: () => void;
}

/** Upper limit: sellers can attach any number of pictures, and each one adds a dot. */
const MOST_PICTURES = 50;

/** Pictures to swipe through; a tap shows them on the whole screen. */
export const ImageCarousel = memo(
  ({
    images: given,
    width: givenWidth,
    height = kDefaultImageCarouselHeight,
    style,
    renderImage,
    onImageBeenSwipe,
    onImageBeenFullScreen,
    ...look
  }: ImageCarouselProps) => {
    const images = useMemo(() => given.slice(0, MOST_PICTURES), [given]);
    const { width, onLayout } = useContainerWidth(givenWidth);
    const list = useRef<FlatList<string>>(null);
    const [index, setIndex] = useState(0);
    const [show, setShow] = useState(false);

    const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (width) setIndex(Math.round(nativeEvent.contentOffset.x / width));
    };
    const open = () => {
      onImageBeenFullScreen?.();
      setShow(true);
    };
    const close = useCallback(() => setShow(false), []);
    const goTo = (page: number) => {
      if (page !== index) list.current?.scrollToOffset({ offset: page * width, animated: true });
    };
    return (
      <View style={[{ height }, style]} onLayout={onLayout}>
        <FullScreenPhotoViewer photos={images} index={index} show={show} onDismiss={close} />
        <FlatList
          ref={list}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          data={images}
          keyExtractor={(url) => url}
          extraData={width}
          getItemLayout={(_, at) => ({ length: width, offset: width * at, index: at })}
          initialNumToRender={1}
          windowSize={3}
          scrollEventThrottle={16}
          onScroll={follow}
          // When a tablet is rotated, the row would otherwise stop between two pictures.
          onContentSizeChange={() => list.current?.scrollToOffset({ offset: index * width, animated: false })}
          onMomentumScrollEnd={follow}
          onScrollBeginDrag={onImageBeenSwipe}
          renderItem={({ item: url }) => (
            <Pressable role="button" aria-label="Show the picture on the whole screen" onPress={open}>
              {renderImage?.({ url, width, height, ...look }) ?? (
                <KesImage uri={url} {...look} style={{ width, height }} />
              )}
            </Pressable>
          )}
        />
        {images.length > 1 && (
          <View pointerEvents="box-none" style={styles.dots}>
            <PageIndicator total={images.length} current={index} onChange={goTo} />
          </View>
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  dots: { position: 'absolute', left: 0, right: 0, bottom: 10, alignItems: 'center' },
});
