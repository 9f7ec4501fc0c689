import type { NavigationAction, Router, TabNavigationState } from '@react-navigation/native';
import type { HomeTabParamList } from '@/components/navigation/routes';

type Tabs = TabNavigationState<HomeTabParamList>;

/**
 * Clears the history of the inner tabs of the user's own page when the user leaves it for another main tab. Otherwise the
 * browser's Back, after a return to the page, would open its first inner tab instead of that main tab.
 */
export const leaveInnerTabs = <Action extends NavigationAction>(
  original: Router<Tabs, Action>,
): Partial<Router<Tabs, Action>> => ({
  getStateForAction: (state, action, options) => {
    const next = original.getStateForAction(state, action, options);
    if (!next || next.index === state.index) return next;
    const routes = state.routes.map((route, index) =>
      index === state.index && route.state?.history
        ? { ...route, state: { ...route.state, history: route.state.history.slice(-1) } }
        : route,
    );
    return original.getStateForAction({ ...state, routes }, action, options);
  },
});
