import { useMemo } from 'react';
import { map } from 'rxjs';
import { type GiveawayEntrant, isWinner } from '@/domain/giveaway/GiveawayEntrant';
import type { LiveQuery } from '@/services/paging/LiveQuery';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useGiveawayShowRef } from './useGiveawayShowRef';
import { useGiveawayStream } from './useGiveawayStream';

type EntrantsQuery = 'getGiveawayEntries' | 'getGiveawayHistoricalWinners';

const firstOf = (query: LiveQuery<GiveawayEntrant>, count: number) =>
  query((all) => all.limit(count)).pipe(map(({ docs }) => docs));

const useFirst = (count: number, query: EntrantsQuery, giveawayId: string) =>
  useGiveawayStream(
    giveawayId,
    (giveaways, showRef) => firstOf(giveaways[query](showRef, giveawayId), count),
    [],
  );

const useQuery = (query: EntrantsQuery, giveawayId: string) => {
  const showRef = useGiveawayShowRef();
  const { giveawayServiceHelper } = useServiceFactory();
  return useMemo(
    () => showRef && giveawayServiceHelper[query](showRef, giveawayId),
    [giveawayServiceHelper, query, showRef, giveawayId],
  );
};

/** The first entrants: as many as the row on a giveaway's page holds. */
export const useFirstEntries = (giveawayId: string) => useFirst(10, 'getGiveawayEntries', giveawayId);

/** The winners among the first twenty entrants. */
export const useFirstWinners = (giveawayId: string) =>
  useFirst(20, 'getGiveawayEntries', giveawayId).filter(isWinner);

export const useWiredGiveawayWinnerCount = (giveawayId: string) =>
  useFirst(100, 'getGiveawayHistoricalWinners', giveawayId).filter(isWinner).length;

export const useWiredGiveawayEntries = (giveawayId: string) => useQuery('getGiveawayEntries', giveawayId);

export const useWiredGiveawayHistoricalWinners = (giveawayId: string) =>
  useQuery('getGiveawayHistoricalWinners', giveawayId);

export const useWiredAllGiveawayEntries = (giveawayId: string) =>
  useGiveawayStream(
    giveawayId,
    (giveaways, showRef) => giveaways.getAllGiveawayEntries(showRef, giveawayId),
    [],
  );
