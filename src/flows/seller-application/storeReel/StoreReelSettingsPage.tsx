import { useIsFocused } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/buttons/BackButton';
import { RetryUpload } from '@/components/errors/RetryUpload';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useDraft } from '@/components/modals/useDraft';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { BlackOverlay } from '@/components/playback/BlackOverlay';
import { Video } from '@/components/playback/Video';
import { useStoreReel } from './useStoreReel';

const UploadIcon = drawIcon({
  grid: [24, 24],
  size: [44, 44],
  fill: Colors.White,
  shapes: (color) => (
    <LinePath
      d="M12 15V4M7.5 8.5 12 4l4.5 4.5M4 14v3.5A2.5 2.5 0 0 0 6.5 20h11a2.5 2.5 0 0 0 2.5-2.5V14"
      color={color}
      width={1.5}
    />
  ),
});

const StoreReelSettingsPage = () => {
  const { rpx } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const navigation = useAppModalNavigation();
  const isFocused = useIsFocused();
  const { video, isUploading, isPending, upload, retry } = useStoreReel();
  useDraft(retry !== undefined);
  useStatusBarStyle('light');
  const status = isUploading ? 'Uploading... ' : isPending && 'Video is being processed...';
  const choose = () =>
    navigation.push('_camera', { title: 'Upload Store Reel', type: 'video', onSelected: upload });
  const clear = {
    paddingTop: insets.top + rpx(20),
    paddingBottom: insets.bottom + rpx(44),
    paddingLeft: insets.left + rpx(12),
    paddingRight: insets.right + rpx(12),
  };
  return (
    <View style={[styles.page, clear]}>
      {!!video && (
        <Video
          key={video}
          uri={video}
          shouldPlay
          loop
          muted={!isFocused}
          fit="cover"
          style={StyleSheet.absoluteFill}
        />
      )}
      <BlackOverlay />
      <View style={[styles.top, { gap: rpx(8) }]}>
        <BackButton fill={Colors.White} iconSize={rpx(32)} disabled={isUploading} />
        {status && (
          <>
            <Typography.Text role="status" semiBold color={Colors.White}>
              {status}
            </Typography.Text>
            <ActivityIndicator size="small" color={Colors.White} />
          </>
        )}
      </View>
      <View style={[styles.bottom, { gap: rpx(16) }]}>
        {retry && (
          <RetryUpload
            what="store reel"
            onPress={retry}
            style={[styles.retry, { padding: rpx(10), borderRadius: rpx(8) }]}
          />
        )}
        <Typography.Text semiBold align="center" color={Colors.White}>
          {video ? 'Upload and set a new store preview video' : 'Upload the store preview video'}
        </Typography.Text>
        <TouchableOpacity
          role="button"
          aria-label="Upload Store Reel"
          onPress={choose}
          style={[styles.upload, { padding: rpx(14), borderRadius: rpx(36) }]}
        >
          <UploadIcon size={rpx(44)} />
        </TouchableOpacity>
      </View>
    </View>
  );
};
export default StoreReelSettingsPage;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: Colors.Gray1 },
  top: { flexDirection: 'row', alignItems: 'center' },
  bottom: { alignItems: 'center' },
  retry: { backgroundColor: Colors.White },
  upload: { backgroundColor: 'rgba(255, 255, 255, 0.18)' },
});
