import { use } from 'react';
import { type Shopping, ShoppingContext } from './ShoppingContext';

/** For what stands inside the shop page. */
export const useShoppingContext = () => use(ShoppingContext) as Shopping;
