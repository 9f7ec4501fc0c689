import { useMemo } from 'react';
import type { Listing } from '@/domain/listing/Listing';
import { buildMultiVariantsCategories, type VariantSelection } from './multiVariants';

export const useMultiVariantsCategories = (listing: Listing, selection: VariantSelection) =>
  useMemo(() => buildMultiVariantsCategories(listing, selection), [listing, selection]);
