import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import { combineLatest, distinctUntilChanged, map, Observable } from 'rxjs';
import { useIsAppActive$ } from '@/services/async/useIsAppActive$';
import { useCreateObservable } from '@/services/observables/useCreateObservable';

/** Whether a page, or a tab inside one, is the one in front. */
export const isFocusedIn$ = (navigation: NavigationProp<ParamListBase>) =>
  new Observable<boolean>((subscriber) => {
    subscriber.next(navigation.isFocused());
    const stops = [
      navigation.addListener('focus', () => subscriber.next(true)),
      navigation.addListener('blur', () => subscriber.next(false)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }).pipe(distinctUntilChanged());

const both$ = (...conditions: [Observable<boolean>, Observable<boolean>]) =>
  combineLatest(conditions).pipe(
    map(([first, second]) => first && second),
    distinctUntilChanged(),
  );

/**
 * `isPlaceVisible$` emits whether the page's container is visible: another page, or the app. It still emits after the
 * page has closed.
 */
const createPageScope = (navigation: NavigationProp<ParamListBase>, isPlaceVisible$: Observable<boolean>) => {
  const isFocused$ = isFocusedIn$(navigation);
  return { isFocused$, isPlaceVisible$, isVisible$: both$(isFocused$, isPlaceVisible$) };
};

const PageScopeContext = createContext<ReturnType<typeof createPageScope> | undefined>(undefined);

/** Lets everything inside a page, its tabs included, observe whether the page is in front and visible. */
export const RxAutoHangUpProviderForPage = ({ children }: PropsWithChildren) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isAppActive$ = useIsAppActive$();
  // A page in a sheet gets no "blur" event when the page that contains the sheet is covered, so also observe whether
  // that page is visible.
  const isPlaceVisible$ = useContext(PageScopeContext)?.isVisible$ ?? isAppActive$;
  const scope = useMemo(() => createPageScope(navigation, isPlaceVisible$), [navigation, isPlaceVisible$]);
  return <PageScopeContext value={scope}>{children}</PageScopeContext>;
};

export const usePageScope = () => {
  const scope = useContext(PageScopeContext);
  if (!scope) throw new Error('This works only inside a page.');
  return scope;
};

/** Makes `useIsPageVisible$` emit false in a part of a page that is out of view while the page is in front. */
export const PartOfPage = ({ isInView, children }: PropsWithChildren<{ isInView: boolean }>) => {
  const page = usePageScope();
  const isVisible$ = useCreateObservable<boolean, boolean>(
    (isInView$) => both$(page.isVisible$, isInView$),
    [page],
    isInView,
  );
  const scope = useMemo(() => ({ ...page, isVisible$ }), [page, isVisible$]);
  return <PageScopeContext value={scope}>{children}</PageScopeContext>;
};
