import {
  ActivityIndicator,
  FlatList,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { Center } from '@/components/layout/Center';
import { Typography } from '@/components/look/Typography';
import type { PaginationState } from '@/services/paging/PaginationState';

interface CircleImage {
  id: string;
  name: string;
  imageSrc: string;
}
interface CircleImageScrollRowProps<Item> {
  pagination: Pick<PaginationState<Item>, 'data' | 'isInitializing' | 'hasMore' | 'loadMore'>;
  /** How far the row reaches into the margins around it. */
  horizontalExpandPadding?: number;
  textCss?: StyleProp<TextStyle>;
  onPressItem?: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 50;
const GAP = 10;
const LENGTH = SIZE + GAP;

const Loading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Center style={[{ height: SIZE }, style]}>
    <ActivityIndicator aria-label="Loading" />
  </Center>
);

/** Round pictures with their names, side by side. */
export const CircleImageScrollRow = <Item extends CircleImage>({
  pagination,
  horizontalExpandPadding = 0,
  textCss,
  onPressItem,
  style,
}: CircleImageScrollRowProps<Item>) => {
  const { data, isInitializing, hasMore, loadMore } = pagination;
  if (isInitializing) return <Loading style={{ width: '100%' }} />;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={data}
      keyExtractor={({ id }) => id}
      getItemLayout={(_items, index) => ({ length: LENGTH, offset: LENGTH * index, index })}
      renderItem={({ item }) => (
        <TouchableOpacity
          accessibilityRole="button"
          disabled={!onPressItem}
          onPress={() => onPressItem?.(item)}
          style={{ width: SIZE, marginRight: GAP, gap: 4 }}
        >
          <Avatar avatar={item.imageSrc} size={SIZE} fallback={<DefaultAvatar displayName={item.name} />} />
          <Typography.Label align="center" numberOfLines={1} size={10} lineHeight={14} style={textCss}>
            {item.name}
          </Typography.Label>
        </TouchableOpacity>
      )}
      ListFooterComponent={hasMore ? <Loading style={{ width: SIZE }} /> : null}
      onEndReached={hasMore ? loadMore : undefined}
      style={[{ marginHorizontal: -horizontalExpandPadding }, style]}
      contentContainerStyle={{ paddingHorizontal: horizontalExpandPadding }}
    />
  );
};
