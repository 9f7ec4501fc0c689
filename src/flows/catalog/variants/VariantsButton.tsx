import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { Typography } from '@/components/look/Typography';
import type { ListingEditorReports } from '@/components/navigation/ListingEditorParams';
import { kInvalidListingPrice } from '@/domain/listing/getSynthesizedListingPrices';
import { hasValidListingPrice } from '@/domain/listing/hasValidListingPrice';
import { isListingPriceFree } from '@/domain/listing/isListingPriceFree';
import type { ListingVariant } from '@/domain/listing/Listing';
import { ListingEntryRow } from '@/flows/catalog/detail/ListingEntryRow';
import { AddIcon } from '@/flows/catalog/fields/icons';
import { useListingManagementNavigation } from '@/flows/catalog/useListingManagementNavigation';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';
import { StockPill } from './StockPill';

interface VariantsButtonProps extends ListingEditorReports {
  variants?: ListingVariant[];
  type: 'new' | 'edit';
  onChange: (variants?: ListingVariant[]) => void;
}

const titleOf = (count: number) => {
  if (!count) return 'Add Variant';
  return count > 1 ? `${count} Variants` : '1 Variant';
};

export const VariantsButton = ({ variants, type, onChange, onPageViewed }: VariantsButtonProps) => {
  const navigation = useListingManagementNavigation();
  const info = useSynthesizedListingPriceInfo(
    { price: kInvalidListingPrice, variants },
    { displayValueAs: 'range' },
  );
  const count = variants?.length ?? 0;
  const stock = variants?.reduce((sum, { quantity = 0 }) => sum + quantity, 0) ?? 0;
  return (
    <ListingEntryRow
      title={titleOf(count)}
      onPress={() =>
        navigation.push('_editListingVariants', { variants, type, onSave: onChange, onPageViewed })
      }
    >
      {hasValidListingPrice(info) && (
        <Typography.Label semiBold>
          {isListingPriceFree(info) ? 'Free Entry' : info.displayText.price}
        </Typography.Label>
      )}
      {stock > 0 && <StockPill count={stock} />}
      {count ? <ChevronRightIcon /> : <AddIcon size={16} fill="black" />}
    </ListingEntryRow>
  );
};
