import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { useOnSearchText } from '@/appComponents/listings/useOnSearchText';
import { ConfirmBar } from '@/components/buttons/ConfirmBar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import type { Pagination } from '@/components/lists/Pagination';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SearchBar } from '@/components/search/SearchBar';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { useStableRef } from '@/services/observables/useStableRef';
import { useCreateRovantaNavigation } from './useCreateRovantaNavigation';

interface ChooserPageProps {
  /** Renders the grid for the search text, which is updated when the user pauses typing. */
  children: (query: string) => ReactNode;
  /** Called when "OK" has closed the page. */
  onConfirm: () => void;
}

/** A page on which the seller searches for a clip or a product, and chooses it. */
export const ChooserPage = ({ children, onConfirm }: ChooserPageProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useCreateRovantaNavigation();
  const text$ = useStableRef(() => new BehaviorSubject(''));
  const [query, setQuery] = useState('');
  useOnSearchText(text$, () => setQuery(text$.value));
  const confirm = () => {
    // A second press while the page slides out would close the form too.
    if (!navigation.isFocused()) return;
    navigation.pop();
    onConfirm();
  };
  return (
    <PanelScrollViewProvider>
      <View style={{ paddingHorizontal: rpx(16), paddingVertical: rpx(8) }}>
        <SearchBar text={text$} allowClear />
      </View>
      {children(query)}
      <ConfirmBar title="OK" onPress={confirm} />
    </PanelScrollViewProvider>
  );
};

interface ChooserGridProps<Item> {
  pagination: Pagination<Item>;
  render: (item: Item, size: number) => ReactNode;
}

export const ChooserGrid = <Item extends { id: string }>({ pagination, render }: ChooserGridProps<Item>) => {
  const { rpx } = useResponsiveContext();
  return (
    <ColumnScrollPagination
      pagination={pagination}
      numColumns={3}
      getHeight={(size) => size + rpx(35)}
      render={render}
      contentContainerStyle={{ paddingHorizontal: rpx(16), paddingTop: rpx(8) }}
      emptyComponent={
        <Typography.Text align="center" color={Colors.Gray7} mt={rpx(40)}>
          There's nothing here right now!
        </Typography.Text>
      }
    />
  );
};
