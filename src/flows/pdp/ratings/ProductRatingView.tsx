import { memo } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { StarIcon } from './StarIcon';
import type { ScoreInfo } from './scoreInfoOfListingRating';

export interface ProductRatingViewProps {
  scoreInfo: ScoreInfo;
  title?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  countStyle?: StyleProp<TextStyle>;
  iconSize?: number;
  isCountHidden?: boolean;
  onStarPress: (score: number) => void;
}

/** The minimum width of a star's touch target: a finger misses narrower ones. */
const LEAST_TARGET = 24;

export const ProductRatingView = memo(
  ({
    scoreInfo: { avgScore, count },
    title = 'Ratings',
    style,
    titleStyle,
    countStyle,
    iconSize,
    isCountHidden,
    onStarPress,
  }: ProductRatingViewProps) => {
    const { rpx } = useResponsiveContext();
    const size = iconSize ?? rpx(21);
    return (
      <StackLayout spacing={rpx(10)} style={style}>
        <Typography.Text bold size={rpx(12)} lineHeight={rpx(18)} color={Colors.Black} style={titleStyle}>
          {title}
        </Typography.Text>
        <StackLayout direction="row" alignItems="center" spacing={rpx(4)}>
          <StackLayout direction="row">
            {[1, 2, 3, 4, 5].map((score) => (
              <TouchableOpacity
                key={score}
                accessibilityRole="button"
                aria-label={score === 1 ? 'Rate 1 star' : `Rate ${score} stars`}
                hitSlop={{ top: 10, bottom: 10 }}
                onPress={() => onStarPress(score)}
                style={{ width: Math.max(size + rpx(2), LEAST_TARGET), alignItems: 'center' }}
              >
                <StarIcon value={Math.min(Math.max(avgScore - score + 1, 0), 1)} size={size} />
              </TouchableOpacity>
            ))}
          </StackLayout>
          {!isCountHidden && (
            <Typography.Text bold size={rpx(10)} lineHeight={rpx(15)} color={Colors.Black} style={countStyle}>
              ({count})
            </Typography.Text>
          )}
        </StackLayout>
      </StackLayout>
    );
  },
);
