import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { TableCell } from '@/components/cells/TableCell';
import type { SettingsStackParamList } from '@/components/navigation/routes';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useObservable } from '@/services/observables/useObservable';
import { currentUserFollowStats$ } from '@/services/session/currentUserFollowStats$';

export const FollowingsButton = () => {
  const navigation = useNavigation<StackNavigationProp<SettingsStackParamList>>();
  const count = useObservable(currentUserFollowStats$, 'current-user-followings-count', null)?.following;
  const open = () => {
    AnalyticEvents.default.userSettingsFollowingMenuPressed();
    navigation.push('followings');
  };
  return <TableCell title={count ? `Following (${count})` : 'Following'} onPress={open} />;
};
