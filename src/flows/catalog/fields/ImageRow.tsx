import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { FullScreenPhotoViewer } from '@/components/photoViewer/FullScreenPhotoViewer';
import { usePersistFn } from '@/services/async/usePersistFn';
import { AddIcon, ImageRemoveIcon } from './icons';

interface ImageRowProps {
  /** URLs of uploaded pictures, and URIs of files on the device. */
  images: string[];
  onChange: (images: string[]) => void;
}

const CELLS = 5;

/** The pictures of a listing. The first one is the listing's main picture. */
export const ImageRow = ({ images, onChange }: ImageRowProps) => {
  const navigation = useAppModalNavigation();
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const [viewed, setViewed] = useState<number>();
  // The camera returns its picture later, when `images` may have changed.
  const onSelected = usePersistFn((uri: string) => onChange([...images, uri]));
  const add = () =>
    navigation.push('_camera', { title: 'Add Image', type: 'photo', skipConfirmation: true, onSelected });
  const cell = [styles.cell, { width: rpx(80), height: rpx(80), borderRadius: rpx(8) }];
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={{ gap: rpx(8), paddingHorizontal: rpx(16) }}
      >
        <TouchableOpacity accessibilityRole="button" aria-label="Add Image" onPress={add} style={cell}>
          <AddIcon size={rpx(36)} fill={primaryDarkColor} />
        </TouchableOpacity>
        {images.map((image, place) => (
          <View key={images.indexOf(image) === place ? image : `${image} ${place}`} style={cell}>
            <TouchableOpacity
              accessibilityRole="imagebutton"
              aria-label={`Image ${place + 1}`}
              onPress={() => setViewed(images.indexOf(image))}
              style={StyleSheet.absoluteFill}
            >
              <KesImage uri={image} style={StyleSheet.absoluteFill} />
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={`Remove image ${place + 1}`}
              onPress={() => onChange(images.filter((other) => other !== image))}
              style={styles.remove}
            >
              <ImageRemoveIcon size={rpx(30)} />
            </TouchableOpacity>
          </View>
        ))}
        {Array.from({ length: Math.max(0, CELLS - images.length) }, (_, place) => (
          <View key={place.toString()} style={cell} />
        ))}
      </ScrollView>
      <FullScreenPhotoViewer
        photos={images}
        index={viewed}
        show={viewed !== undefined}
        onDismiss={() => setViewed(undefined)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.LayoutBG,
  },
  remove: { position: 'absolute', top: 0, right: 0 },
});
