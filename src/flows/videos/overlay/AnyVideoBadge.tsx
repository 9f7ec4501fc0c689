import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { GradientLabel } from './GradientLabel';

const texts: Record<string, string> = {
  [AnyVideoType.Clips]: 'FEATURED PRODUCT',
  [AnyVideoType.Review]: 'CUSTOMER REVIEW',
  [AnyVideoType.ThankYou]: 'THANK YOU VIDEO',
  [AnyVideoType.LiveStream]: 'LIVE',
  [AnyVideoType.LiveReplay]: 'LIVE REPLAY',
  [AnyVideoType.UpcomingShow]: 'UPCOMING SHOW',
};
/** Returns 'NONE' for an unknown type: the home feed may send types that this version of the app doesn't have yet. */
export const badgeTextByType = (type: string) => texts[type] ?? 'NONE';

/** Labels a video with its type. */
export const AnyVideoBadge = ({ type, style }: { type: AnyVideoType; style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const pill: ViewStyle = {
    height: rpx(18),
    borderRadius: rpx(9),
    paddingHorizontal: rpx(8),
    justifyContent: 'center',
    backgroundColor: Colors.Gray1,
  };
  return (
    <View style={[pill, style]}>
      <GradientLabel bold size={rpx(10)} lineHeight={rpx(12)}>
        {badgeTextByType(type)}
      </GradientLabel>
    </View>
  );
};
