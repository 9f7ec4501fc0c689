import { AccountSearchPage } from '@/flows/search/accounts/AccountSearchPage';
import { ProductSearchPage } from '@/flows/search/products/ProductSearchPage';
import { ShowSearchPage } from '@/flows/search/shows/ShowSearchPage';

/** The tabs of the search page, from left to right. */
export const SearchScreens = {
  accounts: AccountSearchPage,
  shows: ShowSearchPage,
  products: ProductSearchPage,
};
