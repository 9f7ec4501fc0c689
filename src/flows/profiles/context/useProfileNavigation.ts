import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ProfileParamList } from './ProfileParamList';

/** The handle of the stack around the caller: inside a profile page it opens the profile's own screens. */
export const useProfileNavigation = () => useNavigation<StackNavigationProp<ProfileParamList>>();
