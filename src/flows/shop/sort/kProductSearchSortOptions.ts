import {
  SearchApiControllerSearchPublicListingsV2OrderEnum as Order,
  SearchApiControllerSearchPublicListingsV2SortByEnum as SortBy,
} from '@/api/enums/sorting';
import type { ProductSort } from '@/flows/shop/GlobalShoppingContext';

export interface SortOption {
  key: string;
  label: string;
  /** Null leaves the order to the server. */
  value: ProductSort | null;
  hidden?: boolean;
}

/** The choices of the sort sheet, in the order in which they are shown. */
export const kProductSearchSortOptions: SortOption[] = [
  { key: 'none', label: 'None', value: null },
  {
    key: 'most-recently-added',
    label: 'Most Recently Added',
    value: { sortBy: SortBy.CreatedAt, sortOrder: Order.Desc },
  },
  {
    key: 'most-popular',
    label: 'Most Popular',
    value: { sortBy: SortBy.SoldQuantityLast7Days, sortOrder: Order.Desc },
  },
  {
    key: 'lower-to-higher-price',
    label: 'Price Low to High',
    value: { sortBy: SortBy.Price, sortOrder: Order.Asc },
  },
  {
    key: 'high-to-low-price',
    label: 'Price High to Low',
    value: { sortBy: SortBy.Price, sortOrder: Order.Desc },
  },
  {
    key: 'free-shipping',
    label: 'Free shipping',
    value: { sortBy: SortBy.ShippingFee, sortOrder: Order.Asc },
    hidden: true,
  },
];
