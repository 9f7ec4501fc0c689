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

/** Pages within the frame let a pop go. Held up by them, the page would stay, and nobody would see it any more. */
const ownStep: NavigationAction = StackActions.pop();

const goesBack = ({ type }: NavigationAction) => type === 'GO_BACK' || type === 'POP';

/** The same action for a page that others were opened over meanwhile: they stay. */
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
  /** Draws the page out and says when that is done. Without it the page leaves at once. */
  playExit?: (whenPlayed: () => void) => void;
  /** Once the page is off its stack, whatever took it off. */
  onLeft?: () => void;
}

/**
 * Whatever takes the page off its stack (a button, the browser's Back, another page's call) is held back until
 * the exit has been played, and then happens unchanged, once.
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
      // With nothing beneath it the page can't be popped.
      else if (action === ownStep && state.index === 0) goBack();
      else navigation.dispatch(action);
    }
  };

  const hold = usePersistFn((action: NavigationAction) => {
    // Two presses on "back" are one wish to leave.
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
