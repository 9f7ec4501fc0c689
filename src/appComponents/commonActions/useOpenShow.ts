import type { ShowcaseRouteParams } from '@/components/navigation/routes';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { showCaseRow$ } from './showCaseRow$';
import { useOpenUserProfile } from './useOpenUserProfile';

/** Returns a function that opens a show from any list. `row`: the shows to which the viewer can move on from there. */
export const useOpenShow = () => {
  const navigation = useRootNavigation();
  const openUserProfile = useOpenUserProfile();
  return usePersistFn(
    (show: CurrentShow, row: CurrentShow[] = [], options: Partial<ShowcaseRouteParams> = {}) => {
      const { urlCode } = showInfo(show);
      if (show.type === 'event') {
        if (show.asCover) navigation.push('showcase', { urlCode, showTicket: true });
        else navigation.push('discoveryEvent', { eventId: show.event.id });
      } else if (show.type === 'seller' && !options.reelOnly) {
        void openUserProfile({ profile: show.seller });
      } else {
        showCaseRow$.next(row);
        navigation.push('showcase', { urlCode, ...options });
      }
    },
  );
};
