import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { filter, merge, skip, withLatestFrom } from 'rxjs';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isFocusedIn$ } from './RxAutoHangUpProviderForPage';

/**
 * Calls `catchUp` when the page comes back into view, and when the app may have missed updates while the page was in
 * view. For a tab inside a page, the tab's own visibility counts.
 */
export const useOnPageReturn = (catchUp: () => unknown) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const latest = usePersistFn(catchUp);
  useEffect(() => {
    const isFocused$ = isFocusedIn$(navigation);
    const missed$ = backInTouch$.pipe(
      withLatestFrom(isFocused$),
      filter(([, isFocused]) => isFocused),
    );
    const returns = merge(isFocused$.pipe(skip(1), filter(Boolean)), missed$).subscribe(() => void latest());
    return () => returns.unsubscribe();
  }, [navigation, latest]);
};
