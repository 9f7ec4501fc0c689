import { useCallback, useEffect, useMemo, useState } from 'react';
import type { Listing, ListingVariant } from '@/domain/listing/Listing';
import { visibleVariants } from '@/domain/listing/visibleVariants';
import { usePersistFn } from '@/services/async/usePersistFn';
import {
  initialSelectionOf,
  selectedVariantOf,
  toggled,
  type VariantSelection,
  withoutDeadEnd,
} from './multiVariants';

export interface MultiVariantFeature {
  selection: VariantSelection;
  selectedVariantId: string | undefined;
  /**
   * Whether the listing has only ever had one variant, which was selected automatically. Its options can then be hidden.
   */
  isPreselected: boolean;
  /** Selects a value, or clears the selection if it is selected already. */
  onSelectedVariantChange: (attr: string, value: string) => void;
}

interface MultiVariantOptions {
  listing: Listing;
  /** Called on mount, and whenever another variant or none is selected. */
  onTrackVariantChange?: (variant: ListingVariant | undefined) => void;
  onVariantAttrSelected?: (attr: string, value: string) => void;
}

/** The buyer's selection among a listing's variants; undefined if the listing has none. */
export const useMultiVariantFeature = ({
  listing,
  onTrackVariantChange,
  onVariantAttrSelected,
}: MultiVariantOptions): MultiVariantFeature | undefined => {
  const [initial] = useState(() => initialSelectionOf(listing));
  const [choices, setChoices] = useState<VariantSelection>();
  // The initial selection can change later: the listing may lose variants, or be loaded in full only after mounting.
  const selection = useMemo(
    () => withoutDeadEnd(listing, { ...initialSelectionOf(listing), ...(choices ?? initial) }),
    [listing, choices, initial],
  );
  const selected = useMemo(() => selectedVariantOf(listing, selection), [listing, selection]);
  const selectedVariantId = selected?.id;
  // A buyer who has seen several variants must see which one is left.
  const [hadChoice, setHadChoice] = useState(false);
  if (!hadChoice && visibleVariants(listing).length > 1) setHadChoice(true);
  const isPreselected = !choices && !hadChoice && !!selected;

  const track = usePersistFn(() => onTrackVariantChange?.(selected));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the variant's own fields is no new choice
  useEffect(track, [selectedVariantId]);

  const reportAttr = usePersistFn((attr: string, value: string) => onVariantAttrSelected?.(attr, value));
  const onSelectedVariantChange = useCallback(
    (attr: string, value: string) => {
      reportAttr(attr, value);
      setChoices(toggled(selection, attr, value));
    },
    [reportAttr, selection],
  );
  const hasVariants = visibleVariants(listing).length > 0;
  return useMemo(
    () =>
      hasVariants ? { selection, selectedVariantId, isPreselected, onSelectedVariantChange } : undefined,
    [hasVariants, selection, selectedVariantId, isPreselected, onSelectedVariantChange],
  );
};
