import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { RootStackParamList } from '@/components/navigation/routes';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';

type RootState = StackNavigationState<RootStackParamList>;

/** Some links load data before they push their page. Pressed again meanwhile, they would push the same page twice. */
const isSecondPress = ({ routes, index }: RootState, { type, source, payload }: NavigationAction) => {
  const { key, name, params } = routes[index] ?? {};
  const isFromBeneath = source !== undefined && source !== key;
  return type === 'PUSH' && isFromBeneath && isShallowEqual({ name, params }, payload, isShallowEqual);
};

/** `navigate` goes back to a page that is already open. Only `push` opens it again, and ignores a double press. */
export const reuseOpenPages = <Action extends NavigationAction>(
  original: Router<RootState, Action>,
): Partial<Router<RootState, Action>> => ({
  getStateForAction: (state, action, options) =>
    isSecondPress(state, action)
      ? state
      : original.getStateForAction(
          state,
          action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
          options,
        ),
});
