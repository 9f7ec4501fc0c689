import { type ComponentType, createContext, type ReactNode, use, useMemo, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SelectList } from '@/components/forms/SelectList';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';
import { useAllEnabledSellerCategories } from '@/services/categories/useAllEnabledSellerCategories';
import { showAlert } from '@/services/errors/showAlert';
import { CategoryCell } from './CategoryCell';
import {
  buttonStateBySelectedCategoryCount,
  type ChoiceBounds,
  filterCategoryWithQuery,
  toggleCategory,
} from './categoryChoice';

export interface CategoriesHeaderProps {
  categories: readonly ChosenCategory[];
  setCategories: (categories: readonly ChosenCategory[]) => void;
}

interface CategoriesPickerViewProps extends ChoiceBounds {
  buttonDisabled?: boolean;
  /** The initial selection. */
  categories?: readonly ChosenCategory[];
  onSelect?: (categories: readonly ChosenCategory[]) => void;
  onButtonPress: (categories: readonly ChosenCategory[]) => void;
  ListHeaderComponent?: ComponentType<CategoriesHeaderProps>;
  isLoading?: boolean;
  buttonTestId?: string;
}

/** Passes the header through a context, so that `ListHeader` stays the same component and never remounts. */
const HeaderContext = createContext<ReactNode>(null);
const ListHeader = () => use(HeaderContext);

/** Lets the user choose from the marketplace's categories, sorted by title. */
export const CategoriesPickerView = ({
  min,
  max,
  defaultButtonText,
  buttonDisabled = false,
  categories = [],
  onSelect,
  onButtonPress,
  ListHeaderComponent,
  isLoading,
  buttonTestId,
}: CategoriesPickerViewProps) => {
  const { rpx } = useResponsiveContext();
  const [chosen, setChosen] = useState(categories);
  const enabled = useAllEnabledSellerCategories();
  const items = useMemo(() => [...enabled].sort((a, b) => a.title.localeCompare(b.title)), [enabled]);
  const button = buttonStateBySelectedCategoryCount(chosen.length, { min, max, defaultButtonText });

  const toggle = (category: ChosenCategory) => {
    const next = toggleCategory(chosen, category);
    if (max && next.length > max) {
      showAlert(`You can only select at most ${max} categories`);
      return;
    }
    setChosen(next);
    onSelect?.(next);
  };
  return (
    <PanelScrollViewProvider>
      <HeaderContext
        value={ListHeaderComponent && <ListHeaderComponent categories={chosen} setCategories={setChosen} />}
      >
        <View style={{ flex: 1 }}>
          <SelectList<ChosenCategory>
            multiple
            items={items}
            selected={chosen}
            keyExtractor={({ id }) => id}
            filter={filterCategoryWithQuery}
            onSelect={toggle}
            ListHeaderComponent={ListHeader}
            renderItem={({ item }) => <CategoryCell {...item} />}
            style={{ height: rpx(60) }}
          />
        </View>
      </HeaderContext>
      <PanelBottomView>
        <Button
          title={button.title}
          disabled={button.disabled || buttonDisabled}
          loading={isLoading}
          onPress={() => onButtonPress(chosen)}
          testID={buttonTestId}
        />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};
