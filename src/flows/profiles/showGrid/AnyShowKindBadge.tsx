import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { assertNever } from '@/domain/basics/assertNever';
import { formatShowStartTimeLong } from '@/domain/dates/formatShowStartTimeLong';
import type { AnyShow } from '@/domain/show/AnyShow';

const labelOf = (item: Exclude<AnyShow, { type: 'liveShow' }>) => {
  switch (item.type) {
    case 'upcomingShow':
      return formatShowStartTimeLong(item.date, {
        yesterday: true,
        today: true,
        past: true,
        showAsUpcomingAfter7Days: true,
        weekdayExtent: 'Mon',
      });
    case 'replay':
      return 'REPLAY';
    case 'storeReel':
      return 'REEL';
    case 'videoClip':
      return 'PRODUCT';
    case 'review':
      return 'REVIEW';
    case 'anyClip':
      return item.video.type === 'clips' ? 'PRODUCT' : 'REVIEW';
    default:
      return assertNever(item);
  }
};

interface AnyShowKindBadgeProps {
  show: AnyShow;
  style?: StyleProp<ViewStyle>;
}

/** Labels a tile with its kind, or with the start of an upcoming show. */
export const AnyShowKindBadge = ({ show, style }: AnyShowKindBadgeProps) => {
  const { rpx } = useResponsiveContext();
  if (show.type === 'liveShow') return <LiveShowBadge style={style} />;
  return (
    <View
      style={[
        styles.pill,
        { paddingHorizontal: rpx(6), paddingVertical: rpx(2), borderRadius: rpx(10) },
        style,
      ]}
    >
      <Typography.Label semiBold size={rpx(9)} lineHeight={rpx(13)} color="white" numberOfLines={1}>
        {labelOf(show)}
      </Typography.Label>
    </View>
  );
};

const styles = StyleSheet.create({ pill: { backgroundColor: 'rgba(0, 0, 0, 0.6)' } });
