import { ProductChoice } from '@/appComponents/listings/ProductChoice';
import { useSellerProducts } from '@/appComponents/listings/useSellerProducts';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { Listing } from '@/domain/listing/Listing';
import { Strip, type StripChoice } from './Strip';

export const ProductCards = ({ selected, onSelect }: StripChoice<Listing>) => {
  const { rpx } = useResponsiveContext();
  const products = useSellerProducts();
  return (
    <Strip
      pagination={products}
      selected={selected}
      loadingTile={{ width: 100, height: 100 }}
      render={(listing) => (
        <ProductChoice
          listing={listing}
          size={rpx(100)}
          selected={!!selected}
          onPress={() => onSelect(selected ? undefined : listing)}
          contentStyle={selected && { borderWidth: rpx(3), borderColor: Colors.Purple }}
          selectedOverlayStyle={{ opacity: 0 }}
          selectedIconColor="transparent"
          nameStyle={{ textAlign: 'center' }}
        />
      )}
    />
  );
};
