import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { ProductChoice } from '@/appComponents/listings/ProductChoice';
import { useInventorySearch } from '@/appComponents/listings/useInventorySearch';
import { useOnSearchText } from '@/appComponents/listings/useOnSearchText';
import { ConfirmBar } from '@/components/buttons/ConfirmBar';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { SearchBar } from '@/components/search/SearchBar';
import { isNotNull } from '@/domain/basics/isNotNull';
import { type SelectProductParams, useClipNavigation } from '@/flows/camera/clip/ClipParamList';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { SelectionCount } from './SelectionCount';
import { isSelected, MOST_PRODUCTS, toggle } from './selection';

const PAGE_SIZE = 24;
const NAME_HEIGHT = 35;

const MultiSelectCell = (cell: ComponentProps<typeof ProductChoice>) => (
  <ProductChoice {...cell} choice="checkbox" />
);

/** Selects products from the whole inventory. The bar's "Cancel" leaves the form's selection as it was. */
export const SelectProductForClip = ({
  type,
  isEdit,
  selected = [],
  onSelectDone,
  excludeKvrSourcedProducts,
}: SelectProductParams) => {
  const navigation = useClipNavigation();
  const [selection, setSelection] = useState(() => selected.filter(isNotNull));
  const text$ = useStableRef(() => new BehaviorSubject(''));
  const [text] = useBehaviorSubject(text$);
  const inventory = useInventorySearch(text, { excludeKvrSourcedProducts, pageSize: PAGE_SIZE });
  useOnSearchText(text$, inventory.reset);
  const limit = type === 'single' ? 1 : MOST_PRODUCTS;
  const doneTitle = selection.length ? `Done (${selection.length})` : 'Skip';
  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <SelectionCount count={selection.length} />
        <SearchBar allowClear text={text$} loading={inventory.isInitializing} />
      </View>
      <ColumnScrollPagination
        pagination={inventory}
        numColumns={3}
        getHeight={(size) => size + NAME_HEIGHT}
        contentContainerStyle={styles.grid}
        render={(listing, size) => (
          <MultiSelectCell
            listing={listing}
            size={size}
            selected={isSelected(selection, listing)}
            onPress={() => setSelection(toggle(selection, listing, limit))}
          />
        )}
      />
      <ConfirmBar
        title={isEdit ? 'Update' : doneTitle}
        onPress={() => {
          navigation.goBack();
          onSelectDone(selection);
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { gap: 12, padding: 10 },
  grid: { padding: 10 },
});
