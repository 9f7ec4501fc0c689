import {
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { useOnBack } from '@/components/navigation/useOnBack';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { useStableRef } from '@/services/observables/useStableRef';
import { browserReturn } from './browserReturn';
import { type Draft, discard, noDrafts, useDrafts } from './drafts';

type Navigation = NavigationProp<ParamListBase>;

/**
 * Whether the user goes back; the browser's Back is detected by `browserReturn` instead. Other actions come from the
 * app itself, for example after saving, and need no confirmation.
 */
const goesBack = ({ type }: NavigationAction) => type === 'GO_BACK' || type === 'POP';

/** The stack that an action was meant for: the page's own, or one around it. */
const stackOf = (page: Navigation, { source }: NavigationAction) => {
  let stack: Navigation | undefined = page;
  while (stack && !stack.getState().routes.some(({ key }) => key === source)) stack = stack.getParent();
  return stack ?? page;
};

/**
 * Makes the frame around the page ask before it closes, if the page has unsaved changes. Leaving only the page doesn't
 * ask, for example because the page passes its changes on to the one that opened it.
 */
export const useDraftOfFrame = (hasChanges: boolean) => {
  const drafts = useDrafts();
  const page = useStableRef((): Draft => ({ isBeingSaved: false }));
  useEffect(() => {
    if (!hasChanges || drafts === noDrafts) return;
    drafts.add(page);
    return () => {
      drafts.delete(page);
    };
  }, [drafts, page, hasChanges]);
  return { drafts, page };
};

/**
 * Asks before the user leaves a page with unsaved changes, and blocks leaving while they are being saved. Returns a
 * function that ends this immediately, for a page that closes itself.
 */
export const useDraft = (hasChanges: boolean, isBeingSaved = false) => {
  const isUnsaved = hasChanges || isBeingSaved;
  const { drafts, page } = useDraftOfFrame(isUnsaved);
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  useEffect(() => {
    page.isBeingSaved = isBeingSaved;
    // A page that was just saved counts as changed again while it slides out.
    const isHere = navigation.getState().routes.some((route) => route.key === key);
    if (isUnsaved && !isHere) drafts.delete(page);
  }, [isUnsaved, isBeingSaved, navigation, key, drafts, page]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.defaultPrevented || !drafts.has(page)) return;
        const { action } = event.data;
        const returned = browserReturn();
        if (!returned && !goesBack(action)) return;
        event.preventDefault();
        const leave = async () => {
          await returned;
          stackOf(navigation, action).dispatch(action);
        };
        discard(drafts, leave, page);
      }),
    [navigation, drafts, page],
  );
  const goHome = useSafeNavBack({ fallbackToHome: true });
  // If there is no page beneath, Back would leave the app without removing this page, so the listener above wouldn't
  // ask.
  useOnBack(() => {
    if (navigation.canGoBack()) return false;
    const returned = browserReturn();
    discard(drafts, async () => {
      await returned;
      goHome();
    });
  }, isUnsaved);
  return () => void drafts.delete(page);
};
