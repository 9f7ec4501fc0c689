import { use } from 'react';
import { type Shopping, ShoppingContext } from './ShoppingContext';

/** Only for components inside the shop page: there is no provider elsewhere. */
export const useShoppingContext = () => use(ShoppingContext) as Shopping;
