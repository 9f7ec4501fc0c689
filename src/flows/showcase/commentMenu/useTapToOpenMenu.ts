import { use, useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ActionMenuContext, type ActionMenuProps } from './ActionMenuContext';

/** A tap may be recognised this late, in ms, as the gesture first waits for a second tap. */
const SAME_TAP = 1000;

/**
 * The gesture that opens a comment's menu, and `keepMenuClosed`: a tap on a mentioned name calls it, so that the menu
 * doesn't open.
 */
export const useTapToOpenMenu = (comment: ActionMenuProps['comment']) => {
  const show = useCurrentShow();
  const menu = use(ActionMenuContext);
  const keptClosedAt = useRef(0);
  const open = usePersistFn(() => {
    if (Date.now() - keptClosedAt.current < SAME_TAP) return;
    const { seller, store } = showInfo(show);
    menu?.showActionMenu({ show, comment, storeSellerId: seller?.id, storeName: store.name });
  });
  const opening = useMemo(() => Gesture.Tap().runOnJS(true).onEnd(open), [open]);
  // Comments without a double tap open their menu immediately, before the name's press handler runs: close it again.
  const keepMenuClosed = usePersistFn(() => {
    keptClosedAt.current = Date.now();
    menu?.dismissActionMenu(false);
  });
  return { opening, keepMenuClosed };
};
