import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

interface LiveShowTileProps {
  show: CurrentShow;
  width: number;
  onPress: (show: CurrentShow) => void;
}

/** The show's poster: what it is about, and who is talking. */
export const LiveShowTile = memo(({ show, width, onPress }: LiveShowTileProps) => {
  const { rpx } = useResponsiveContext();
  const { title, background, avatar, seller } = showInfo(show);
  const size = { width, height: Math.round(width * 1.5) };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={title}
      activeOpacity={0.85}
      onPress={() => onPress(show)}
      style={[styles.tile, size, { borderRadius: rpx(14) }]}
    >
      <KesImage uri={background} resizeTo={size} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['#0000', '#000D']} style={styles.shade} />
      <LiveShowBadge shadowStyle="none" style={[styles.badge, { top: rpx(10), left: rpx(10) }]} />
      <View style={[styles.words, { padding: rpx(10), gap: rpx(6) }]}>
        <Typography.Text semiBold numberOfLines={2} lineHeight={rpx(18)}>
          {title}
        </Typography.Text>
        <View style={[styles.seller, { gap: rpx(6) }]}>
          <Avatar avatar={avatar} size={rpx(20)} />
          <Typography.Label numberOfLines={1} opacity={0.85} style={styles.name}>
            {seller?.storeFrontName}
          </Typography.Label>
        </View>
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', justifyContent: 'flex-end', backgroundColor: '#161616' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '55%' },
  badge: { position: 'absolute' },
  words: { justifyContent: 'flex-end' },
  seller: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
});
