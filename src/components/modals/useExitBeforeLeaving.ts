import {
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { usePersistFn } from '@/services/async/usePersistFn';
import { browserReturn } from './browserReturn';

/**
 * Closes the page. A POP, because a page inside this one may prevent a GO_BACK. This page would then stay open,
 * although its exit animation has already hidden it.
 */
const ownStep: NavigationAction = StackActions.pop();

const goesBack = ({ type }: NavigationAction) => type === 'GO_BACK' || type === 'POP';

/** Adapts an action to a page that is now covered by other pages, so that the other pages stay open. */
const beneathOthers = (action: NavigationAction, { key, routes }: NavigationState, page: string) => {
  const place = { source: page, target: key };
  switch (action.type) {
    case 'GO_BACK':
      return { ...StackActions.pop(), ...place };
    case 'POP_TO_TOP':
      return { ...StackActions.pop(routes.findIndex((route) => route.key === page)), ...place };
    case 'POP':
    case 'REPLACE':
      return { ...action, ...place };
    default:
      return action;
  }
};

interface ExitOptions {
  /** Plays the exit animation, then calls `whenPlayed`. Without it the page closes immediately. */
  playExit?: (whenPlayed: () => void) => void;
  /** Called after the page was removed from its stack, by whatever action. */
  onLeft?: () => void;
}

/**
 * While the page is in front, holds back every action that removes it from its stack (a button, the browser's Back,
 * another page's call) until the exit animation has ended, and then runs it.
 */
export const useExitBeforeLeaving = ({ playExit, onLeft }: ExitOptions) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const page = useRoute().key;
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const held = useRef<NavigationAction[]>([]);
  const phase = useRef<'shown' | 'leaving' | 'gone'>('shown');
  const returning = useRef<Promise<void>>(undefined);
  const [isLeaving, setIsLeaving] = useState(false);

  const letGo = () => {
    if (returning.current) {
      returning.current.then(letGo);
      returning.current = undefined;
      return;
    }
    if (phase.current !== 'leaving') return;
    phase.current = 'gone';
    for (const action of held.current) {
      const state = navigation.getState();
      const isCovered =
        state.routes.some(({ key }) => key === page) && state.routes[state.index]?.key !== page;
      if (isCovered) navigation.dispatch(beneathOthers(action, state, page));
      // The first page of a stack can't be popped.
      else if (action === ownStep && state.index === 0) goBack();
      else navigation.dispatch(action);
    }
  };

  const hold = usePersistFn((action: NavigationAction) => {
    // Ignore a second press on "back": it would leave the page beneath, too.
    if (!held.current.length || !goesBack(action)) held.current.push(action);
    if (phase.current !== 'shown') return;
    phase.current = 'leaving';
    setIsLeaving(true);
    playExit?.(letGo);
  });

  const hasExit = !!playExit;
  useEffect(() => {
    if (!hasExit) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (event.defaultPrevented || phase.current === 'gone' || !navigation.isFocused()) return;
      event.preventDefault();
      returning.current = browserReturn() ?? returning.current;
      hold(event.data.action);
    });
  }, [navigation, hold, hasExit]);

  const ended = usePersistFn(() => {
    phase.current = 'gone';
    if (!navigation.getState().routes.some(({ key }) => key === page)) onLeft?.();
  });
  useEffect(() => {
    phase.current = 'shown';
    return ended;
  }, [ended]);

  return { isLeaving, leave: hasExit ? () => hold(ownStep) : goBack };
};
