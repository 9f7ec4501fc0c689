import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ProfileParamList } from './ProfileParamList';

/** The navigation of the enclosing stack, typed with the profile stack's screens. */
export const useProfileNavigation = () => useNavigation<StackNavigationProp<ProfileParamList>>();
