import { useRef, useState } from 'react';
import { FlatList, Modal, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useOnBack } from '@/components/navigation/useOnBack';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { share } from '@/services/sharing/share';
import { ZoomablePhoto } from './ZoomablePhoto';

interface PhotoBrowserProps {
  photos: string[];
  index: number;
  hideShareButton?: boolean;
  onDismiss: () => void;
}

const canShare = Platform.OS !== 'web' || typeof navigator.share === 'function';

/** Photos on the whole screen, above everything else. */
export const PhotoBrowser = ({ photos, index: first, hideShareButton, onDismiss }: PhotoBrowserProps) => {
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const list = useRef<FlatList<string>>(null);
  const [index, setIndex] = useState(first);
  const [isZoomed, setIsZoomed] = useState(false);
  const [areControlsShown, setAreControlsShown] = useState(true);
  const shown = photos[index];
  useOnBack(onDismiss);
  return (
    <Modal visible transparent statusBarTranslucent animationType="fade" onRequestClose={onDismiss}>
      <GestureHandlerRootView style={styles.screen}>
        <FlatList
          ref={list}
          horizontal
          pagingEnabled
          scrollEnabled={!isZoomed}
          showsHorizontalScrollIndicator={false}
          data={photos}
          keyExtractor={(url) => url}
          extraData={[width, height, isZoomed]}
          initialScrollIndex={first}
          getItemLayout={(_, at) => ({ length: width, offset: width * at, index: at })}
          windowSize={3}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setIndex(Math.round(nativeEvent.contentOffset.x / width))}
          // When a tablet is rotated, the row would otherwise stop between two photos.
          onContentSizeChange={() => list.current?.scrollToOffset({ offset: index * width, animated: false })}
          renderItem={({ item: url }) => (
            <ZoomablePhoto
              url={url}
              width={width}
              height={height}
              isZoomed={isZoomed}
              onZoomedChange={setIsZoomed}
              onTap={() => setAreControlsShown(!areControlsShown)}
            />
          )}
        />
        {areControlsShown && (
          <View pointerEvents="box-none" style={[styles.bar, { top: top + 8 }]}>
            <Center.Touchable
              accessibilityRole="button"
              aria-label="Close"
              onPress={onDismiss}
              style={styles.button}
            >
              <CloseIcon fill={Colors.White} size={24} />
            </Center.Touchable>
            {photos.length > 1 && (
              <Typography.Text semiBold color={Colors.White}>
                {index + 1} / {photos.length}
              </Typography.Text>
            )}
            {canShare && !hideShareButton && shown ? (
              <Center.Touchable
                accessibilityRole="button"
                aria-label="Share"
                onPress={() => share({ url: shown }).catch(onErrorAlert)}
                style={styles.button}
              >
                <ShareIcon fill={Colors.White} size={22} />
              </Center.Touchable>
            ) : (
              <View style={styles.noButton} />
            )}
          </View>
        )}
      </GestureHandlerRootView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Black },
  bar: {
    position: 'absolute',
    left: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  button: { width: 44, height: 44, borderRadius: 22, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  noButton: { width: 44 },
});
