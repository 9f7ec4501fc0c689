import { FlatList, type FlatListProps, Platform } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { kOwnPagePadding } from '@/flows/ownPage/frame/OwnPageScroll';

type SectionRowProps<Item> = Pick<
  FlatListProps<Item>,
  'data' | 'renderItem' | 'keyExtractor' | 'onEndReached'
>;

/** A horizontal list of a section's items. It scrolls from edge to edge of the page. */
export const SectionRow = <Item,>(row: SectionRowProps<Item>) => {
  const { rpx } = useResponsiveContext();
  const edge = rpx(kOwnPagePadding);
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={Platform.OS === 'web'}
      style={{ marginHorizontal: -edge }}
      contentContainerStyle={{ gap: rpx(5), paddingHorizontal: edge, paddingBottom: rpx(5) }}
      {...row}
    />
  );
};
