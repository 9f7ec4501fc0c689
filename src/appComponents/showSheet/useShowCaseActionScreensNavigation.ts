import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ShowCaseActionParamList } from './ShowCaseActionParamList';

/** The stack in which the calling screen stands, for moving among the screens of a show's action sheet. */
export const useShowCaseActionScreensNavigation = () =>
  useNavigation<StackNavigationProp<ShowCaseActionParamList>>();
