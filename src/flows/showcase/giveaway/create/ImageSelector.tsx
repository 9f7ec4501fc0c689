import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { KesImage } from '@/components/images/KesImage';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { PlusIcon } from '@/flows/showcase/listings/icons';

interface ImageSelectorProps {
  images: readonly string[];
  /** Width of the page's side margins. The strip scrolls across them, up to the edges of the page. */
  inset: number;
  onAddNew: () => void;
  onDelete: (imageUrl: string) => void;
}

const TILE = { width: 80, height: 80 };
const SLOTS = [0, 1, 2, 3, 4];

/** A tile that adds a picture, followed by a strip of the pictures. Empty slots fill it up to five. */
export const ImageSelector = ({ images, inset, onAddNew, onDelete }: ImageSelectorProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{ marginHorizontal: -inset }}
    contentContainerStyle={[styles.strip, { paddingHorizontal: inset }]}
  >
    <Center.Touchable
      accessibilityRole="button"
      aria-label="Add Image"
      onPress={onAddNew}
      style={[styles.tile, styles.addNew]}
    >
      <PlusIcon size={36} fill={Colors.Gray1} />
    </Center.Touchable>
    {images.map((imageUrl, place) => (
      <View key={imageUrl}>
        <KesImage uri={imageUrl} resizeTo={TILE} resizeMode="cover" style={styles.tile} />
        <Center.Touchable
          accessibilityRole="button"
          aria-label={`Delete image ${place + 1}`}
          hitSlop={8}
          onPress={() => onDelete(imageUrl)}
          style={styles.delete}
        >
          <CloseIcon size={12} fill={Colors.Black} />
        </Center.Touchable>
      </View>
    ))}
    {SLOTS.slice(images.length).map((slot) => (
      <View key={slot} style={styles.tile} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { gap: 5 },
  tile: { ...TILE, borderRadius: 12, overflow: 'hidden', backgroundColor: '#F3F3F4' },
  addNew: { borderWidth: 2, borderColor: Colors.Gray1, backgroundColor: Colors.White },
  delete: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Colors.White,
    ...Shadow1Style,
  },
});
