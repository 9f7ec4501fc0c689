import { useMemo } from 'react';
import { ColumnPrefixCell } from '@/components/lists/ColumnPrefixCell';
import { useWiredActiveGiveawayFromCurrentShow } from '@/flows/showcase/giveaway/data/useWiredActiveGiveawayFromCurrentShow';
import { WiredShowActiveGiveawayCell } from '@/flows/showcase/giveaway/WiredShowActiveGiveawayCell';

/** Returns an array with the tile of the running giveaway, or an empty one if none is running. */
export const useGiveawayTiles = () => {
  const giveaway = useWiredActiveGiveawayFromCurrentShow();
  return useMemo(
    () => (giveaway ? [new ColumnPrefixCell(WiredShowActiveGiveawayCell, { giveaway })] : []),
    [giveaway],
  );
};
