import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ShowCaseActionParamList } from './ShowCaseActionParamList';

/** The navigation of the calling screen's stack, typed for the screens of a show's action sheet. */
export const useShowCaseActionScreensNavigation = () =>
  useNavigation<StackNavigationProp<ShowCaseActionParamList>>();
