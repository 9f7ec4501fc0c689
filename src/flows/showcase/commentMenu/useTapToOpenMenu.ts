import { use, useMemo, useRef } from 'react';
import { Platform } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ActionMenuContext, type ActionMenuProps } from './ActionMenuContext';

/** How long a tap waits at most to become a double one, in ms. */
const SAME_TAP = 1000;

interface KeyPress {
  key: string;
  preventDefault: () => void;
}

/** The gesture that opens the menu of a comment, the same for the keyboard, and what spares a tap on a name in it the menu. */
export const useTapToOpenMenu = (comment: ActionMenuProps['comment']) => {
  const show = useCurrentShow();
  const menu = use(ActionMenuContext);
  const sparedAt = useRef(0);
  const open = usePersistFn(() => {
    if (Date.now() - sparedAt.current < SAME_TAP) return;
    const { seller, store } = showInfo(show);
    menu?.showActionMenu({ show, comment, storeSellerId: seller?.id, storeName: store.name });
  });
  const opening = useMemo(() => Gesture.Tap().runOnJS(true).onEnd(open), [open]);
  // Where nothing waits for a second tap, the menu is there before the name hears of the press.
  const spareMenu = usePersistFn(() => {
    sparedAt.current = Date.now();
    menu?.dismissActionMenu(false);
  });
  // Gestures hear no keys.
  const onKeyDown = (press: KeyPress) => {
    if (press.key !== 'Enter' && press.key !== ' ') return;
    press.preventDefault();
    open();
  };
  const forKeyboard = menu && Platform.select({ web: { role: 'button', tabIndex: 0, onKeyDown } as const });
  return { opening, spareMenu, forKeyboard };
};
