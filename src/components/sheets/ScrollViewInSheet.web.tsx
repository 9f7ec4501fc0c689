import { useContext, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { useCombinedRef } from '@/components/layout/useCombinedRef';
import type { ScrollViewInSheetProps } from './ScrollViewInSheet';
import { SheetDragContext } from './SheetDragContext';

/**
 * The browser scrolls the list. At the list's start it scrolls only towards the end, since pulling down moves the
 * sheet.
 */
export const ScrollViewInSheet = ({ ref, ...props }: ScrollViewInSheetProps) => {
  const { listOffset, isSheet } = useContext(SheetDragContext) ?? {};
  const own = useRef<ScrollView>(null);
  useEffect(() => {
    const list: HTMLElement | undefined = own.current?.getScrollableNode();
    if (!list || !listOffset || !isSheet) return;
    const follow = () => {
      list.style.touchAction = list.scrollTop > 0 ? 'pan-x pan-y' : 'pan-x pan-down';
    };
    const touch = () => {
      if (list.scrollTop > 0) listOffset.value = list.scrollTop;
    };
    follow();
    list.addEventListener('scroll', follow, { passive: true });
    list.addEventListener('pointerdown', touch);
    return () => {
      list.style.touchAction = '';
      list.removeEventListener('scroll', follow);
      list.removeEventListener('pointerdown', touch);
    };
  }, [listOffset, isSheet]);
  return <ScrollView {...props} ref={useCombinedRef(own, ref)} />;
};
