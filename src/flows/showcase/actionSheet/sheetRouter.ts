import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { withoutPaid } from '@/appComponents/showSheet/afterPaying';
import { openOnce } from '@/components/navigation/openOnce';

/** The stack of the show's sheet: neither a double press nor the way back leads to a second payment. */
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
