import { memo } from 'react';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Listing } from '@/domain/listing/Listing';
import { isSingleChoice, type VariantSelection } from './multiVariants';
import { useMultiVariantsCategories } from './useMultiVariantsCategories';
import { VariantCategoryView } from './VariantCategoryView';

interface MultiVariantsViewProps {
  listing: Listing;
  selection?: VariantSelection;
  showQty?: boolean;
  /** Hides the selection if there is only one value to choose. */
  hideSingleVariant?: boolean;
  onSelect: (attr: string, value: string) => void;
}

const nothingChosen: VariantSelection = {};

export const MultiVariantsView = memo(
  ({ listing, selection = nothingChosen, showQty, hideSingleVariant, onSelect }: MultiVariantsViewProps) => {
    const { rpx } = useResponsiveContext();
    const categories = useMultiVariantsCategories(listing, selection);
    if (hideSingleVariant && isSingleChoice(categories)) return null;
    return (
      <StackLayout spacing={rpx(16)}>
        {categories.map((category, index) => (
          <VariantCategoryView
            key={category.attr}
            category={category}
            index={index}
            alwaysShowCategoryName={categories.length > 1}
            nonPurchasable={listing.nonPurchasable}
            showQty={showQty}
            onSelect={onSelect}
          />
        ))}
      </StackLayout>
    );
  },
);
