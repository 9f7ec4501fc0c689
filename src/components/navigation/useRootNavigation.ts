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

/** Push messages and alerts stand beside the root stack: there the container acts on the stack's behalf. */
const handleBeside = (container: NavigationContainerRef<ParamListBase>) => {
  // Without a target the innermost stack would answer, and it may have a page of the same name.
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

/** Given by what holds a navigation container of its own, since no way up leads out of that one. */
export const RootNavigationContext = createContext<RootNavigation | null>(null);

/** The root stack's handle, from any depth of the screen tree. */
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
