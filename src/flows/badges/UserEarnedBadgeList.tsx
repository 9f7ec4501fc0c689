import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useUserInterfaceStyle } from '@/components/layout/useUserInterfaceStyle';
import { useKeepScrollPosition } from '@/components/lists/useKeepScrollPosition';
import { useBottomSheetScrollProps } from '@/components/sheets/useBottomSheetScrollProps';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { WiredUserEarnedBadgeCell } from './WiredUserEarnedBadgeCell';

export interface UserEarnedBadgeListProps {
  width: number;
  badges: UserBadge[];
  numberOfColumns?: number;
  bottomInsets?: number;
  style?: StyleProp<ViewStyle>;
  onBadgePress: (userBadge: UserBadge) => void;
}

export const UserEarnedBadgeList = ({
  width,
  badges,
  numberOfColumns = 3,
  bottomInsets = 0,
  style,
  onBadgePress,
}: UserEarnedBadgeListProps) => {
  const { rpx } = useResponsiveContext();
  const userInterfaceStyle = useUserInterfaceStyle();
  const [inset, gap] = [rpx(10), rpx(5)];
  const [cellWidth, cellHeight] = computeGridLayoutItemSize({
    gridWidth: width + gap,
    numberOfColumns,
    gridPadding: inset,
    cellMargin: { top: 0, right: gap, bottom: 0, left: 0 },
    aspectRatio: 115 / 204,
  });
  return (
    <FlatList
      {...useBottomSheetScrollProps()}
      {...useKeepScrollPosition(numberOfColumns, cellHeight + gap)}
      key={numberOfColumns}
      numColumns={numberOfColumns}
      data={badges}
      keyExtractor={({ id }) => id}
      style={style}
      contentContainerStyle={{ padding: inset, paddingBottom: inset + bottomInsets, gap }}
      renderItem={({ item }) => (
        <WiredUserEarnedBadgeCell
          userBadge={item}
          cellWidth={cellWidth}
          cellHeight={cellHeight}
          userInterfaceStyle={userInterfaceStyle}
          onPress={onBadgePress}
          style={{ marginRight: gap }}
        />
      )}
    />
  );
};
