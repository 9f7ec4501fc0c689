import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { DiscoveryShowBadge } from '@/flows/discovery/cards/DiscoveryShowBadge';

interface DiscoveryShowCardViewProps {
  show: CurrentShow;
  /** Size of the picture; the line with the seller comes below it. */
  width: number;
  height: number;
  upcomingTimeDisplayType?: 'timeOnly';
  onPress: (show: CurrentShow) => void;
  style?: StyleProp<ViewStyle>;
}

export const DiscoveryShowCardView = memo(
  ({ show, width, height, upcomingTimeDisplayType, onPress, style }: DiscoveryShowCardViewProps) => {
    const { rpx } = useResponsiveContext();
    const { background, title, seller } = showInfo(show);
    const size = { width, height };
    return (
      <TouchableOpacity
        accessibilityRole="link"
        aria-label={title}
        activeOpacity={0.85}
        onPress={() => onPress(show)}
        style={style}
      >
        <View>
          <KesImage
            uri={background}
            resizeTo={size}
            style={[styles.picture, size, { borderRadius: rpx(12) }]}
          />
          <View style={[styles.badge, { left: rpx(8), top: rpx(8) }]}>
            <DiscoveryShowBadge show={show} upcomingTimeDisplayType={upcomingTimeDisplayType} />
          </View>
        </View>
        <View style={[styles.seller, { width, height: rpx(28), gap: rpx(5) }]}>
          {seller && (
            <Avatar
              avatar={seller.avatar}
              size={rpx(20)}
              fallback={<DefaultAvatar profile={seller} textStyle={{ fontSize: rpx(8) }} />}
            />
          )}
          <Typography.Text
            bold
            numberOfLines={1}
            size={rpx(10)}
            lineHeight={rpx(16)}
            color="#d9d9d9"
            style={styles.name}
          >
            {seller && nicknameWithInitial(seller)}
          </Typography.Text>
        </View>
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  picture: { backgroundColor: '#161616' },
  badge: { position: 'absolute' },
  seller: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
});
