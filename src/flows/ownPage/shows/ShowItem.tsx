import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ShowBadge } from '@/appComponents/badges/ShowBadge';
import { BadgeContainer } from '@/appComponents/showCard/showCardPieces';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { isRunning, showDateText } from './showDateText';
import { TargetIcon } from './TargetIcon';

interface ShowItemProps {
  itemData: CurrentShow;
  onOpenShow: () => void;
}

/** A card for one of the user's own shows, or for a show on their watchlist. */
export const ShowItem = memo(({ itemData: show, onOpenShow }: ShowItemProps) => {
  const { rpx } = useResponsiveContext();
  const { title, background } = showInfo(show);
  const size = { width: rpx(144), height: rpx(209) };
  const pill = { borderRadius: rpx(9), paddingHorizontal: rpx(6), height: rpx(18) };
  const hasBadge = isRunning(show) || show.type === 'replay' || show.type === 'seller';
  const date = isRunning(show) ? '' : showDateText(show);
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={title}
      onPress={onOpenShow}
      style={[styles.tile, size, { borderRadius: rpx(8) }]}
    >
      <KesImage uri={background} resizeTo={size} style={StyleSheet.absoluteFill} />
      <View style={[styles.pill, pill, { top: rpx(7), left: rpx(7), maxWidth: size.width - rpx(14) }]}>
        {show.type !== 'replay' && <TargetIcon width={rpx(10)} height={rpx(10)} fill="white" />}
        <Typography.Label
          semiBold
          numberOfLines={1}
          size={rpx(10)}
          lineHeight={rpx(18)}
          color="white"
          style={styles.title}
        >
          {title}
        </Typography.Label>
      </View>
      {hasBadge && (
        <View style={styles.badge}>
          <BadgeContainer>
            <ShowBadge show={show} />
          </BadgeContainer>
        </View>
      )}
      {!!date && (
        <View style={[styles.pill, pill, { right: rpx(7), bottom: rpx(7) }]}>
          <Typography.Label semiBold size={rpx(10)} lineHeight={rpx(18)} color="white">
            {date}
          </Typography.Label>
        </View>
      )}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', backgroundColor: '#161616' },
  pill: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  title: { flexShrink: 1 },
  badge: { position: 'absolute', left: 0, bottom: 0 },
});
