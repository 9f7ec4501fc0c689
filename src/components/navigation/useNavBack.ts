import {
  CommonActions,
  NavigationContainerRefContext,
  type NavigationState,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { use, useCallback } from 'react';
import { useHasGone } from '@/services/async/useHasGone';

const none: readonly string[] = [];

/** The stacks and tabs around a page, the outermost first, each with the index of the route that leads to the page. */
const wayTo = (page: string, stack: NavigationState): { stack: NavigationState; place: number }[] => {
  for (const [place, { key, state }] of stack.routes.entries()) {
    const further = state && key !== page ? wayTo(page, state as NavigationState) : [];
    if (key === page || further.length) return [{ stack, place }, ...further];
  }
  return [];
};

/**
 * Returns the action that removes a page from beneath others, together with the `ownPages` directly above it. The first
 * page of a flow is removed with the whole flow.
 */
const removalOf = (page: string, ownPages: readonly string[], root: NavigationState) => {
  const way = wayTo(page, root);
  const found = way.findLast(({ stack, place }) => stack.type === 'stack' && place > 0) ?? way[0];
  if (!found) return undefined;
  const { stack, place } = found;
  const { routes, key: target } = stack;
  const next = routes.findIndex(({ name }, at) => at > place && !ownPages.includes(name));
  const end = next < 0 ? routes.length : next;
  const step = { ...StackActions.pop(), source: routes[place]?.key, target };
  if (place > 0 && end === place + 1) return step;
  const left = [...routes.slice(0, place), ...routes.slice(end)];
  // No page would be left in the stack. The first page can't be popped, but in a sheet the unhandled attempt closes the
  // sheet.
  if (!left.length) return end > 1 ? step : undefined;
  return { ...CommonActions.reset({ ...stack, routes: left, index: left.length - 1 }), target };
};

/**
 * Returns a function that closes the calling page and no other, even if the page is covered or gone by then, as when a
 * request ends late. The `ownPages` directly above it are closed too, as they are useless without it. On the first
 * screen of a show's action sheet this closes the sheet.
 */
export const useNavBack = (ownPages: readonly string[] = none) => {
  const navigation = useNavigation();
  const container = use(NavigationContainerRefContext);
  const page = useRoute().key;
  /** Needed because the stack of a closed sheet still lists its pages. */
  const hasGone = useHasGone();
  return useCallback(() => {
    if (hasGone.current) return;
    if (navigation.isFocused()) return navigation.dispatch(StackActions.pop());
    const root = container?.getRootState();
    const removal = root && removalOf(page, ownPages, root);
    if (removal) navigation.dispatch(removal);
  }, [navigation, container, page, ownPages, hasGone]);
};
