import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { ShowBadge } from '@/appComponents/badges/ShowBadge';
import { WiredAddToWatchlist } from '@/appComponents/watchlist/WiredAddToWatchlist';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { GradientMaskedImage } from '@/components/images/GradientMaskedImage';
import { showCardSize } from '@/components/images/imageSizes';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { testId } from '@/domain/basics/testId';
import { formatDateTime } from '@/domain/dates/formatDateTime';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { ActionsContainer, BadgeContainer, BelowBadgeText, BelowCardText } from './showCardPieces';
import { useShowCardMetrics } from './useShowCardMetrics';

export interface ShowCardLook {
  show: CurrentShow;
  /** The style of the whole card, with its width and height. */
  style?: StyleProp<ViewStyle>;
  /** The style of the picture. */
  cardStyle?: StyleProp<ViewStyle>;
  storeNameStyle?: StyleProp<TextStyle>;
  customization?: { showTitle?: boolean };
  /** Replaces the badge; an empty fragment removes it. */
  alternativeBadge?: ReactNode;
  alternativeActions?: ReactNode;
}
interface ShowCardProps extends ShowCardLook {
  onPress?: (show: CurrentShow) => void;
}

const ReplayDate = ({ show }: { show: CurrentShow }) => {
  const { rpx } = useResponsiveContext();
  const createdAt = show.type === 'replay' && show.liveStream.createdAt;
  if (!createdAt) return null;
  return (
    <Typography.Label
      semiBold
      size={rpx(12)}
      lineHeight={rpx(15)}
      color="white"
      opacity={0.7}
      marginVertical={rpx(6)}
      marginHorizontal={rpx(7)}
    >
      {formatDateTime(createdAt.toDate()).date}
    </Typography.Label>
  );
};

const SellerLine = ({ show, storeNameStyle }: Pick<ShowCardLook, 'show' | 'storeNameStyle'>) => {
  const { rpx } = useResponsiveContext();
  const { textContentHeight, verticalPadding } = useShowCardMetrics();
  const { seller } = showInfo(show);
  const line = { height: textContentHeight, marginVertical: verticalPadding, marginHorizontal: rpx(2) };
  return (
    <View style={[styles.seller, line]}>
      {seller && (
        <Avatar
          avatar={seller.avatar}
          size={rpx(20)}
          style={{ marginRight: rpx(5) }}
          fallback={<DefaultAvatar profile={seller} textStyle={{ fontSize: rpx(8) }} />}
        />
      )}
      <View style={styles.name}>
        <BelowCardText style={[styles.nameText, storeNameStyle]}>{seller?.storeFrontName}</BelowCardText>
      </View>
    </View>
  );
};

export const ShowCard = ({
  show,
  onPress,
  style,
  cardStyle,
  storeNameStyle,
  customization,
  alternativeBadge,
  alternativeActions,
}: ShowCardProps) => {
  const { rpx } = useResponsiveContext();
  const { background, title, upcoming } = showInfo(show);
  const badge = alternativeBadge ?? (
    <BadgeContainer>
      <ShowBadge show={show} />
    </BadgeContainer>
  );
  const actions =
    alternativeActions ??
    (upcoming && (
      <ActionsContainer>
        <WiredAddToWatchlist upcoming={upcoming} size={50} />
      </ActionsContainer>
    ));
  return (
    <TouchableOpacity
      testID={testId('discovery_show_card')}
      accessibilityRole="link"
      aria-label={title}
      activeOpacity={0.85}
      onPress={() => onPress?.(show)}
      style={style}
    >
      <View style={[styles.card, { borderRadius: rpx(13) }, cardStyle]}>
        <GradientMaskedImage imageURI={background} resizeTo={showCardSize} style={styles.picture} />
        {badge}
        {customization?.showTitle !== false && (
          <BelowBadgeText style={{ marginHorizontal: rpx(7) }}>{title}</BelowBadgeText>
        )}
        <ReplayDate show={show} />
        {actions}
      </View>
      <SellerLine show={show} storeNameStyle={storeNameStyle} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'flex-start', overflow: 'hidden' },
  // The background colour isn't on `card`, which clips its content: it would show along the rounded edges.
  picture: { ...StyleSheet.absoluteFill, backgroundColor: '#161616' },
  seller: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, justifyContent: 'center' },
  nameText: { marginVertical: 0, marginHorizontal: 0, height: 'auto' },
});
