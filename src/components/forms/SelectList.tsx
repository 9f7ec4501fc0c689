import { type ComponentType, type ReactNode, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { BottomSpacer } from '@/components/lists/BottomSpacer';
import { Colors } from '@/components/look/Colors';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { SelectListSearch } from './SelectListSearch';
import { SelectSvg } from './SelectSvg';

type Selection<Item> =
  | { multiple?: false; selected?: NoInfer<Item> | null }
  | { multiple: true; selected?: readonly NoInfer<Item>[] };

type SelectListProps<Item> = Selection<Item> & {
  items: readonly Item[];
  /** Returns an item's id, which also decides whether it is selected. */
  keyExtractor: (item: Item) => string;
  renderItem: (row: { item: Item }) => ReactNode;
  onSelect: (item: Item) => void;
  /** Whether an item matches the search text. Without it, there is no search field. */
  filter?: (search: string, item: Item) => boolean;
  ListHeaderComponent?: ComponentType;
  /** For each row. */
  style?: StyleProp<ViewStyle>;
  options?: Partial<FlatListProps<Item>>;
};

const selectedItems = <Item,>(selection: Selection<Item>): readonly Item[] => {
  if (selection.multiple) return selection.selected ?? [];
  return selection.selected === undefined || selection.selected === null ? [] : [selection.selected];
};

/** Lets the user select one item, or several. The parent component holds the selection. */
export const SelectList = <Item,>({
  items,
  keyExtractor,
  renderItem,
  onSelect,
  filter,
  ListHeaderComponent,
  style,
  options,
  ...selection
}: SelectListProps<Item>) => {
  const { rpx } = useResponsiveContext();
  const [search, setSearch] = useState('');
  const visible = filter ? items.filter((item) => filter(search, item)) : items;
  const selectedKeys = new Set(selectedItems<Item>(selection).map(keyExtractor));
  return (
    <FlatList
      data={visible}
      keyExtractor={keyExtractor}
      initialNumToRender={20}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      renderScrollComponent={(props) => <PanelScrollView {...props} />}
      ListHeaderComponent={
        <>
          {ListHeaderComponent && <ListHeaderComponent />}
          {filter && <SelectListSearch value={search} onChangeText={setSearch} />}
        </>
      }
      ListFooterComponent={BottomSpacer}
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => {
        const isSelected = selectedKeys.has(keyExtractor(item));
        return (
          <TouchableOpacity
            accessibilityRole={selection.multiple ? 'checkbox' : 'radio'}
            aria-checked={isSelected}
            onPress={() => onSelect(item)}
            style={[styles.row, { minHeight: rpx(44), paddingHorizontal: rpx(20) }, style]}
          >
            {renderItem({ item })}
            <View style={{ marginRight: rpx(-10) }}>
              {isSelected ? (
                <SelectSvg width={rpx(20)} height={rpx(20)} />
              ) : (
                <Svg width={rpx(20)} height={rpx(20)} viewBox="0 0 20 20">
                  <Circle cx={10} cy={10} r={7} fill={Colors.Gray9} />
                </Svg>
              )}
            </View>
          </TouchableOpacity>
        );
      }}
      {...options}
    />
  );
};

const Separator = () => {
  const { rpx } = useResponsiveContext();
  return <View style={[styles.separator, { marginLeft: rpx(15) }]} />;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  separator: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.Gray4 },
});
