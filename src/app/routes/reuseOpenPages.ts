import type { NavigationAction, PartialState, Router, StackNavigationState } from '@react-navigation/native';
import type { RootStackParamList } from '@/components/navigation/routes';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';

type RootState = StackNavigationState<RootStackParamList>;

/** Some links load data before they push their page. Pressed again meanwhile, they would push the same page twice. */
const isSecondPress = ({ routes, index }: RootState, { type, source, payload }: NavigationAction) => {
  const { key, name, params } = routes[index] ?? {};
  const isFromBeneath = source !== undefined && source !== key;
  return type === 'PUSH' && isFromBeneath && isShallowEqual({ name, params }, payload, isShallowEqual);
};

/**
 * The browser's Forward restores the pages as they were when the user went back, perhaps before the main tabs were
 * rendered. Open pages keep their inner pages: otherwise, the tabs would start again, and lose the user's place.
 */
const keepInnerPages = ({ routes }: RootState, { payload, ...action }: NavigationAction) => {
  const restored = payload as PartialState<RootState> | undefined;
  const pages = restored?.routes.map((route) => {
    const inner = routes.find(({ key }) => key === route.key)?.state;
    return inner && !route.state ? { ...route, state: inner } : route;
  });
  return { ...action, payload: restored && { ...restored, routes: pages } };
};

/** `navigate` goes back to a page that is already open. Only `push` opens it again, and ignores a double press. */
export const reuseOpenPages = <Action extends NavigationAction>(
  original: Router<RootState, Action>,
): Partial<Router<RootState, Action>> => ({
  getStateForAction: (state, action, options) => {
    if (isSecondPress(state, action)) return state;
    if (action.type === 'RESET')
      return original.getStateForAction(state, keepInnerPages(state, action) as Action, options);
    const navigates = action.type === 'NAVIGATE';
    return original.getStateForAction(
      state,
      navigates ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    );
  },
});
