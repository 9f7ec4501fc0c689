import { type InitialState, StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { getInitialState, setInitialState } from '@/services/linking/initialUrlState';

interface Target {
  screen?: string;
  params?: object;
  /** False keeps the navigator's first page beneath the focused one. */
  initial?: false;
}

/** Turns the focused page of each nested navigator into the params with which `navigate` opens it. */
const targetOf = ({ routes, index = routes.length - 1 }: InitialState): Target => {
  const { name, params, state } = routes[index] ?? {};
  return {
    screen: name,
    params: (params || state) && { ...params, ...(state && targetOf(state)) },
    ...(index > 0 && { initial: false }),
  };
};

/** Opens the page of the initial URL over the home page. */
export const InitialUrlHandler = () => {
  const navigation = useAppModalNavigation();
  useEffect(() => {
    const timer = setTimeout(() => {
      const state = getInitialState();
      setInitialState();
      if (!state?.index) return;
      const { screen, params } = targetOf(state);
      if (screen) navigation.dispatch(StackActions.push(screen, params));
    }, 300);
    return () => clearTimeout(timer);
  }, [navigation]);
  return null;
};
