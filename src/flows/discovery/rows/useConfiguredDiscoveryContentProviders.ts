import { useMemo } from 'react';
import { useMyBlockedUserIdSet } from '@/appComponents/commonActions/useMyBlockedUserIdSet';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { useStableRef } from '@/services/observables/useStableRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { AvailableShowsContentProvider } from './availableShows/AvailableShowsContentProvider';
import type {
  DiscoveryContentProviderBase,
  DiscoveryContentProviderOptions,
} from './DiscoveryContentProviderBase';
import { AllShowsContentProvider } from './showLists/AllShowsContentProvider';

const REFRESH_TIME = 300_000;

/** The rows of the discovery home, also of one category, from top to bottom. */
export const useConfiguredDiscoveryContentProviders = ({
  categoryRowId,
  categoryUrlCode,
}: Pick<DiscoveryContentProviderOptions, 'categoryRowId' | 'categoryUrlCode'> = {}) => {
  const services = useServiceFactory();
  const focused$ = useIsPageFocused$();
  const blockedUserIdSet = useMyBlockedUserIdSet();
  const currentNavigation = useAppModalNavigation();
  const navigation = useStableRef(() => currentNavigation);
  return useMemo((): DiscoveryContentProviderBase[] => {
    const options = {
      refreshInterval: REFRESH_TIME,
      focused$,
      blockedUserIdSet,
      categoryRowId,
      categoryUrlCode,
    };
    return [AvailableShowsContentProvider, AllShowsContentProvider].map(
      (Provider) => new Provider(services, navigation, options),
    );
  }, [services, navigation, focused$, blockedUserIdSet, categoryRowId, categoryUrlCode]);
};
