import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CameraIcon } from '@/components/icons/CameraIcon';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

interface ScreenshotsProps {
  /** Width of the form's panel with its margins; 0 until it is measured. */
  containerWidth: number;
  screenshots: string[];
  onPress: (uri: string) => void;
  onRemove: (uri: string) => void;
  onAdd: () => void;
}

const MOST_SCREENSHOTS = 3;
const MARGIN = 20;
const GAP = 10;

export const Screenshots = ({ containerWidth, screenshots, onPress, onRemove, onAdd }: ScreenshotsProps) => {
  const { rpx } = useResponsiveContext();
  const add = { role: 'button', 'aria-label': 'Add Screenshot', onPress: onAdd } as const;
  if (!containerWidth || !screenshots.length)
    return (
      <TouchableOpacity {...add} style={[styles.tile, styles.add, { minHeight: rpx(180) }]}>
        <View style={[styles.circle, { width: rpx(56), height: rpx(56) }]}>
          <CameraIcon size={rpx(28)} fill={Colors.Gray7} />
        </View>
      </TouchableOpacity>
    );

  const side = Math.floor((containerWidth - 2 * MARGIN - 2 * GAP) / MOST_SCREENSHOTS);
  const square = [styles.tile, { width: side, height: side }];
  return (
    <View style={styles.row}>
      {screenshots.map((uri, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one picture can be added twice
        <View key={index}>
          <TouchableOpacity role="button" aria-label={`Screenshot ${index + 1}`} onPress={() => onPress(uri)}>
            <KesImage uri={uri} resizeTo={listingThumbnail} style={square} />
          </TouchableOpacity>
          <TouchableOpacity
            role="button"
            aria-label={`Remove screenshot ${index + 1}`}
            hitSlop={10}
            onPress={() => onRemove(uri)}
            style={[styles.circle, styles.remove]}
          >
            <CloseIcon size={16} fill={Colors.White} />
          </TouchableOpacity>
        </View>
      ))}
      {screenshots.length < MOST_SCREENSHOTS && (
        <TouchableOpacity {...add} style={[square, styles.add]}>
          <PlusIcon size={rpx(24)} fill={Colors.Gray7} />
        </TouchableOpacity>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  tile: { borderRadius: 12, borderCurve: 'continuous', backgroundColor: Colors.LayoutBG },
  add: { alignItems: 'center', justifyContent: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: Colors.White,
  },
  remove: { position: 'absolute', top: -6, right: -6, width: 22, height: 22, backgroundColor: Colors.Red },
});
