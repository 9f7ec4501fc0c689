import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { TableCell } from '@/components/cells/TableCell';
import type { SettingsStackParamList } from '@/components/navigation/routes';
import { useObservable } from '@/services/observables/useObservable';
import { currentUserFollowStats$ } from '@/services/session/currentUserFollowStats$';

export const FollowersButton = () => {
  const navigation = useNavigation<StackNavigationProp<SettingsStackParamList>>();
  const count = useObservable(currentUserFollowStats$, 'current-user-followers-count', null)?.follower;
  return (
    <TableCell
      title={count ? `Followers (${count})` : 'Followers'}
      onPress={() => navigation.push('followers')}
    />
  );
};
