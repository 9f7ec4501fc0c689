import { SectionList, StyleSheet } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import invariant from '@/domain/basics/invariant';
import { briefDayTitle } from '@/domain/dates/briefDayTitle';
import { groupByDay } from '@/domain/dates/groupByDay';
import { isPrefixCell } from './ColumnPrefixCell';
import type { ColumnListProps } from './ColumnScrollPagination';

type DateSectionListProps<Item> = ColumnListProps<Item> & { getDate: (item: Item) => Date };

/** For the `renderFlatList` of a paged list with one column: groups its items by day, the newest first. */
export const FlatListCompatibleDateSectionList = <Item,>({
  ref,
  data,
  getDate,
  numColumns,
  getItemLayout,
  renderItem,
  ...list
}: DateSectionListProps<Item>) => {
  const dateOf = (cell: NonNullable<typeof data>[number]) => {
    invariant(!isPrefixCell(cell), 'A fixed cell has no day to stand under.');
    return getDate(cell);
  };
  const newestFirst = Array.from(data ?? []).sort((a, b) => dateOf(b).getTime() - dateOf(a).getTime());
  return (
    <SectionList
      {...list}
      sections={groupByDay(newestFirst, dateOf, briefDayTitle)}
      renderItem={renderItem ?? undefined}
      stickySectionHeadersEnabled
      renderSectionHeader={({ section }) => (
        <Typography.Text
          semiBold
          role="heading"
          size={10}
          align="center"
          textTransform="uppercase"
          color={Colors.Gray7}
          style={styles.day}
        >
          {section.title}
        </Typography.Text>
      )}
    />
  );
};

const styles = StyleSheet.create({ day: { paddingVertical: 10, backgroundColor: Colors.LayoutBG } });
