import { use, useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ActionMenuContext, type ActionMenuProps } from './ActionMenuContext';

/** How long a tap waits at most to become a double one, in ms. */
const SAME_TAP = 1000;

/** The gesture that opens the menu of a comment, and what spares a tap on a name in it the menu. */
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
  return { opening, spareMenu };
};
