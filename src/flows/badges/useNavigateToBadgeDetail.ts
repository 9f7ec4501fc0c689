import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { BadgeDetailParams, BadgeParamList } from './BadgeParamList';

/** Returns a function that opens a badge: in the current sheet if the caller is in one, else in a new sheet. */
export const useNavigateToBadgeDetail = ({
  onBackButtonPress,
  onPageViewed,
}: Pick<BadgeDetailParams, 'onBackButtonPress' | 'onPageViewed'> = {}) => {
  const isInSheet = useIsInBottomSheet();
  const stack = useNavigation<StackNavigationProp<BadgeParamList>>();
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
