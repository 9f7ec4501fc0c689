import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { AuthParamList } from './AuthParamList';

/** Moves between the pages of the sign-in card. */
export const useAuthNavigation = () => useNavigation<StackNavigationProp<AuthParamList>>();
