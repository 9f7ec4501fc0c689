import type { Listing } from '@/domain/listing/Listing';

export const visibleVariants = ({ variants }: Pick<Listing, 'variants'>) =>
  (variants ?? []).filter(({ hidden }) => !hidden);
