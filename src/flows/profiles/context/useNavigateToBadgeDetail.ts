import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { BadgeDetailParams } from './ProfileParamList';
import { useProfileNavigation } from './useProfileNavigation';

/** Opens a badge in the sheet that the caller stands in, else in a sheet of its own. */
export const useNavigateToBadgeDetail = ({
  onBackButtonPress,
  onPageViewed,
}: Pick<BadgeDetailParams, 'onBackButtonPress' | 'onPageViewed'> = {}) => {
  const isInSheet = useIsInBottomSheet();
  const stack = useProfileNavigation();
  const app = useAppModalNavigation();
  return usePersistFn((badge: Pick<BadgeDetailParams, 'userId' | 'userBadge' | 'scene'>) => {
    if (isInSheet)
      stack.navigate('_badgeDetail', {
        onBackButtonPress: onBackButtonPress ?? (() => stack.goBack()),
        onPageViewed,
        ...badge,
      });
    else
      app.navigate('_appBottomSheet', {
        initialScreen: '_badgeDetail',
        initialParams: { onPageViewed, ...badge },
      });
  });
};
