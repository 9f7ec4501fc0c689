import type { Listing } from './Listing';

export const visibleVariants = ({ variants }: Pick<Listing, 'variants'>) =>
  (variants ?? []).filter(({ hidden }) => !hidden);
