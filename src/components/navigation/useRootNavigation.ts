import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  NavigationContainerRefContext,
  NavigationContext,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createContext, useContext, useMemo } from 'react';
import type { RootNavigation } from './routes';

interface Handle {
  getParent(): Handle | undefined;
}

const topOf = (navigation: Handle): Handle => {
  const parent = navigation.getParent();
  return parent ? topOf(parent) : navigation;
};

/** Navigates the root stack through its container, for push messages and alerts, which aren't inside any page. */
const handleBeside = (container: NavigationContainerRef<ParamListBase>) => {
  // Without a target the innermost stack would handle the action, and it may have a page of the same name.
  const act = (action: NavigationAction) =>
    container.dispatch({ ...action, target: container.getRootState()?.key });
  return {
    ...container,
    dispatch: act,
    navigate: (name: string, params?: object) => act(CommonActions.navigate(name, params)),
    push: (name: string, params?: object) => act(StackActions.push(name, params)),
    replace: (name: string, params?: object) => act(StackActions.replace(name, params)),
    pop: (count?: number) => act(StackActions.pop(count)),
    popToTop: () => act(StackActions.popToTop()),
    goBack: () => act(CommonActions.goBack()),
  };
};

/** Provided around every inner navigation container, because `getParent` can't lead out of one. */
export const RootNavigationContext = createContext<RootNavigation | null>(null);

/** Returns the root stack's navigation, from any depth of the component tree. */
export const useRootNavigation = (): RootNavigation => {
  const outside = useContext(RootNavigationContext);
  const screen = useContext(NavigationContext);
  const container = useContext(NavigationContainerRefContext);
  return useMemo(() => {
    if (outside) return outside;
    const handle = screen ? topOf(screen) : container && handleBeside(container);
    if (!handle) throw new Error('There is no navigation outside the routes.');
    return handle as RootNavigation;
  }, [outside, screen, container]);
};
