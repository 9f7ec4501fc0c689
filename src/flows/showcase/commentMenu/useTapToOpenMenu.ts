import { use, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ActionMenuContext, type ActionMenuProps } from './ActionMenuContext';

/** The gesture that opens the menu of a comment. */
export const useTapToOpenMenu = (comment: ActionMenuProps['comment']) => {
  const show = useCurrentShow();
  const menu = use(ActionMenuContext);
  const open = usePersistFn(() => {
    const { seller, store } = showInfo(show);
    menu?.showActionMenu({ show, comment, storeSellerId: seller?.id, storeName: store.name });
  });
  return useMemo(() => Gesture.Tap().runOnJS(true).onEnd(open), [open]);
};
