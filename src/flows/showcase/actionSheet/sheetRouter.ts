import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { withoutPaid } from '@/appComponents/showSheet/afterPaying';
import { openOnce } from '@/components/navigation/openOnce';

/** Router for the show's sheet, in which neither a double press nor going back can lead to a second payment. */
export const sheetRouter = <ParamList extends ParamListBase, Action extends NavigationAction>(
  original: Router<StackNavigationState<ParamList>, Action>,
): Partial<Router<StackNavigationState<ParamList>, Action>> => {
  const { getStateForAction = original.getStateForAction } = openOnce(original);
  return {
    getStateForAction: (...request) => {
      const next = getStateForAction(...request);
      return next && withoutPaid(next);
    },
  };
};
