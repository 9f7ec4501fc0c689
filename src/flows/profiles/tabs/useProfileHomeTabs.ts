import { useEffect, useMemo, useState } from 'react';
import { type ProfileContextValue, useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { memoryTtlCache } from '@/services/storage/memoryTtlCache';
import { BuyerProfileTabs } from './BuyerProfileTabs';
import { fallbackTabStats, filledSellerTabs, type ProfileTabStats } from './profileTabStats';
import { SellerProfileTabs } from './SellerProfileTabs';

type TabInputs = Pick<ProfileContextValue, 'userId' | 'isSeller' | 'store' | 'initialTab'>;
type ProfileTabs = Partial<typeof SellerProfileTabs> | typeof BuyerProfileTabs;

const FRESH_FOR = 180_000;

/** The tabs of a profile. Starts with cached stats, if there are any, while fresh ones are requested. */
export const useProfileHomeTabs = ({ userId, isSeller, store, initialTab }: TabInputs) => {
  const { storeService } = useServiceFactory();
  const [{ preferReplaysHiddenInApp }] = useBehaviorSubject(useProfileContext().features$);
  const key = `profile-tab-stats:${userId}`;
  const [stats, setStats] = useState(() => memoryTtlCache.get<ProfileTabStats>(key));
  const hasStoreReel = Boolean(store?.evergreenVideo);

  useEffect(() => {
    if (!isSeller) return;
    const fetchStats = async () => {
      try {
        const response = await storeService.storeApiControllerGetTabStats({ sellerId: userId });
        const latest: ProfileTabStats = { ...response, hasStoreReel };
        memoryTtlCache.put(key, latest, FRESH_FOR);
        setStats(latest);
      } catch (failure) {
        // biome-ignore lint/suspicious/noConsole: the tabs go on with what is known
        console.error(failure);
        setStats((known) => known ?? fallbackTabStats);
      }
    };
    void fetchStats();
  }, [storeService, isSeller, userId, key, hasStoreReel]);

  const tabs = useMemo((): ProfileTabs => {
    if (!isSeller) return BuyerProfileTabs;
    const names = filledSellerTabs(stats ?? {}, { preferReplaysHiddenInApp, initialTab });
    return Object.fromEntries(names.map((name) => [name, SellerProfileTabs[name]]));
  }, [isSeller, stats, preferReplaysHiddenInApp, initialTab]);
  return { loading: isSeller && !stats, tabs };
};
