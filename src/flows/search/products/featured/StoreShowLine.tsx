import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { UpcomingShowBadge } from '@/components/badges/UpcomingShowBadge';
import { showThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

interface StoreShowLineProps {
  show: CurrentShowOf<'liveShow' | 'upcomingShow'>;
  imageSize: number;
  onPress: () => void;
}

/** A line with the seller's live or next show. */
export const StoreShowLine = ({ show, imageSize, onPress }: StoreShowLineProps) => {
  const { rpx } = useResponsiveContext();
  const { background, title, activeLiveStreamId } = showInfo(show);
  const picture = { width: imageSize, height: imageSize, borderRadius: imageSize / 2, marginRight: rpx(5) };
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={title}
      onPress={onPress}
      style={[styles.row, { height: rpx(36), paddingHorizontal: rpx(20) }]}
    >
      <KesImage uri={background} resizeTo={showThumbnail} style={picture} />
      <Typography.Text
        numberOfLines={1}
        size={rpx(12)}
        lineHeight={rpx(18)}
        color={{ dark: Colors.Gray9, light: Colors.Gray2 }}
        style={styles.title}
      >
        {title}
      </Typography.Text>
      <View style={{ marginLeft: rpx(10) }}>
        {show.type === 'liveShow' || activeLiveStreamId ? (
          <LiveShowBadge>LIVE NOW</LiveShowBadge>
        ) : (
          <UpcomingShowBadge
            startedAt={show.upcomingShow.startsAt.toDate()}
            fontSize={rpx(10)}
            containerStyle={styles.badge}
            textStyle={{ fontFamily: FontFamily.Normal }}
          />
        )}
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  badge: { width: 'auto' },
});
