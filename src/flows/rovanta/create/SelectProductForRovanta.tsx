import { useState } from 'react';
import { ProductChoice } from '@/appComponents/listings/ProductChoice';
import { useSellerProducts } from '@/appComponents/listings/useSellerProducts';
import { Colors } from '@/components/look/Colors';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { Listing } from '@/domain/listing/Listing';
import type { StripChoice } from '@/flows/rovanta/pickers/Strip';
import { ChooserGrid, ChooserPage } from './ChooserPage';
import type { CreateRovantaParamList } from './useCreateRovantaNavigation';

const ProductGrid = ({ query, selected, onSelect }: StripChoice<Listing> & { query: string }) => (
  <ChooserGrid
    pagination={useSellerProducts(query)}
    render={(listing, size) => (
      <ProductChoice
        listing={listing}
        size={size}
        selected={listing.id === selected?.id}
        selectedIconColor={Colors.Lime}
        onPress={() => onSelect(listing)}
      />
    )}
  />
);

const SelectProduct = ({ selected, onSelect }: CreateRovantaParamList['_selectProduct']) => {
  const [choice, setChoice] = useState(selected);
  return (
    <ChooserPage onConfirm={() => onSelect(choice)}>
      {(query) => <ProductGrid key={query} query={query} selected={choice} onSelect={setChoice} />}
    </ChooserPage>
  );
};

export const SelectProductForRovanta = wrapNavigatorScreen(SelectProduct, { title: 'Select Product' });
