import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { Video } from '@/components/playback/Video';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';
import { DiscoveryShowBadge } from '@/flows/discovery/cards/DiscoveryShowBadge';

interface FeaturedStoreCellProps {
  store: Store;
  imageWidth: number;
  imageHeight: number;
  onPress: (store: Store) => void;
  style?: StyleProp<ViewStyle>;
}

export const FeaturedStoreCell = memo(
  ({ store, imageWidth: width, imageHeight: height, onPress, style }: FeaturedStoreCellProps) => {
    const { rpx } = useResponsiveContext();
    const { name, defaultCoverImage, liveStream, liveStreamId, evergreenVideo, profile } = store;
    const cover =
      defaultCoverImage ?? liveStream?.background ?? evergreenVideo?.previewImageURL ?? profile.avatar;
    return (
      <TouchableOpacity
        accessibilityRole="link"
        aria-label={name}
        activeOpacity={0.85}
        onPress={() => onPress(store)}
        style={[styles.tile, { width, height }, style]}
      >
        {!cover && evergreenVideo?.videoURL ? (
          <Video
            uri={evergreenVideo.videoURL}
            shouldPlay={false}
            muted
            fit="cover"
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <KesImage
            uri={cover}
            resizeTo={{ width, height }}
            animatedImageEnabled
            style={StyleSheet.absoluteFill}
          />
        )}
        <LinearGradient colors={['#0000', '#000B']} style={styles.shade} />
        <Typography.Text
          bold
          numberOfLines={2}
          size={rpx(13)}
          lineHeight={rpx(17)}
          color="#fff"
          marginVertical={rpx(10)}
          marginHorizontal={rpx(10)}
        >
          {name}
        </Typography.Text>
        {liveStream && (
          <View style={[styles.badge, { left: rpx(8), top: rpx(8) }]}>
            <DiscoveryShowBadge
              show={CurrentShow.LiveShow.create({ ...liveStream, id: liveStreamId ?? liveStream.id })}
            />
          </View>
        )}
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  tile: { justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: '#161616' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '40%' },
  badge: { position: 'absolute' },
});
