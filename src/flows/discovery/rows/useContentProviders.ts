import { useMemo } from 'react';
import type { RootNavigation } from '@/components/navigation/routes';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { useStableRef } from '@/services/observables/useStableRef';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import type {
  DiscoveryContentProviderBase,
  DiscoveryContentProviderOptions,
} from './DiscoveryContentProviderBase';
import { REFRESH_TIME } from './refreshTime';
import { useBlockedUserIdSetOfRows } from './useBlockedUserIdSetOfRows';

type Provider = new (
  services: ServiceFactory,
  navigation: RootNavigation,
  options: DiscoveryContentProviderOptions,
) => DiscoveryContentProviderBase;
type Place = Pick<DiscoveryContentProviderOptions, 'categoryRowId' | 'categoryUrlCode' | 'eventId'>;

/** The rows of a page, from top to bottom. New ones are created if the page or the viewer's blocked users change. */
export const useContentProviders = (
  rows: Provider[],
  { categoryRowId, categoryUrlCode, eventId }: Place = {},
) => {
  const services = useServiceFactory();
  const focused$ = useIsPageFocused$();
  const blockedUserIdSet = useBlockedUserIdSetOfRows();
  const currentNavigation = useAppModalNavigation();
  const navigation = useStableRef(() => currentNavigation);
  return useMemo(() => {
    const options = {
      refreshInterval: REFRESH_TIME,
      focused$,
      blockedUserIdSet,
      categoryRowId,
      categoryUrlCode,
      eventId,
    };
    return rows.map((Row) => new Row(services, navigation, options));
  }, [rows, services, navigation, focused$, blockedUserIdSet, categoryRowId, categoryUrlCode, eventId]);
};
