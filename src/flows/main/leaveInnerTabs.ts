import type { NavigationAction, Router, TabNavigationState } from '@react-navigation/native';
import type { HomeTabParamList } from '@/components/navigation/routes';

type Tabs = TabNavigationState<HomeTabParamList>;

/**
 * For browsers, whose Back goes to the innermost tabs first. Once the user has left their own page for another main tab,
 * its inner tabs have no way back: after a return to the page, Back leads to that main tab.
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
