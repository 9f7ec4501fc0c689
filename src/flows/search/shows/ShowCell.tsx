import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { SellerBadge } from '@/appComponents/badges/SellerBadge';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { kShadowStyle } from '@/components/lists/kShadowStyle';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { GradientCellContentContainer } from '@/flows/search/cells/GradientCellContentContainer';
import { LiveShowLabel } from './LiveShowLabel';
import { UpcomingShowStartsAtLabel } from './UpcomingShowStartsAtLabel';
import { WiredUpcomingShowButton } from './WiredUpcomingShowButton';

export type FoundShow = CurrentShowOf<'liveShow' | 'upcomingShow'>;

interface ShowCellProps {
  item: FoundShow;
  onPress?: (item: FoundShow) => void;
  style?: StyleProp<ViewStyle>;
}

const WatchLabel = () => {
  const { rpx } = useResponsiveContext();
  const frame = {
    height: rpx(24),
    paddingHorizontal: rpx(15),
    borderRadius: rpx(12),
    borderWidth: Math.max(1, rpx(1)),
  };
  return (
    <View style={[styles.watch, frame]}>
      <Typography.Label bold size={rpx(10)} lineHeight={rpx(14)} color="#000">
        Watch
      </Typography.Label>
    </View>
  );
};

/** A show in the search results, with "Watch" or a watchlist button on the right. */
export const ShowCell = memo(({ item, onPress, style }: ShowCellProps) => {
  const { rpx } = useResponsiveContext();
  const { background, title, seller } = showInfo(item);
  const picture = { width: rpx(70), height: rpx(84) };
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={title}
      activeOpacity={0.85}
      onPress={() => onPress?.(item)}
      style={[kShadowStyle, style]}
    >
      <GradientCellContentContainer
        style={styles.fill}
        contentContainerStyle={[styles.row, styles.fill, { paddingHorizontal: rpx(10) }]}
      >
        <View style={[styles.fixed, picture]}>
          <KesImage
            uri={background}
            resizeTo={picture}
            style={[StyleSheet.absoluteFill, { borderRadius: rpx(12) }]}
          />
          {item.type === 'liveShow' && (
            <LiveShowLabel
              textStyle={{ fontSize: rpx(10) }}
              style={[styles.tag, { left: rpx(-2), top: rpx(1) }]}
            />
          )}
        </View>
        <View style={[styles.fill, { marginHorizontal: rpx(12) }]}>
          <View style={styles.row}>
            {seller && (
              <>
                <Typography.Label
                  bold
                  numberOfLines={1}
                  size={rpx(14)}
                  lineHeight={rpx(21)}
                  color="#fff"
                  style={styles.name}
                >
                  {screenNameOrNicknameWithInitial(seller)}
                </Typography.Label>
                <SellerBadge profile={seller} style={{ color: Colors.Tiel, marginLeft: rpx(4) }} />
              </>
            )}
          </View>
          <Typography.Label
            numberOfLines={2}
            mt={rpx(5)}
            size={rpx(10)}
            lineHeight={rpx(12)}
            color="rgba(255, 255, 255, 0.7)"
          >
            {title}
          </Typography.Label>
          {item.type === 'upcomingShow' && <UpcomingShowStartsAtLabel show={item} />}
        </View>
        {item.type === 'upcomingShow' ? <WiredUpcomingShowButton show={item.upcomingShow} /> : <WatchLabel />}
      </GradientCellContentContainer>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  fixed: { flexGrow: 0, flexShrink: 0 },
  name: { flexShrink: 1 },
  tag: { position: 'absolute' },
  watch: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Lime,
    borderColor: 'rgba(0,0,0,0.15)',
  },
});
