import { type PropsWithChildren, use, useRef } from 'react';
import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { SheetDragContext } from '@/components/sheets/SheetDragContext';
import { useKeyboardOverlap } from '@/components/sheets/useKeyboardOverlap';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useChatContext } from './ChatContext';

/** Keeps the composer above the keyboard, and within the visible part of a sheet. */
export const ContentWrapper = ({ children }: PropsWithChildren) => {
  const { rpx } = useResponsiveContext();
  const [isFocused] = useBehaviorSubject(useChatContext().messageInputFocused$);
  const gap = useIsInBottomSheet() && isFocused ? rpx(12) : 0;
  const outOfView = use(SheetDragContext)?.hiddenHeight ?? 0;
  const frame = useRef<View>(null);
  // Don't move the whole page up for the keyboard: the header stays, and only the list shrinks.
  useSetIQKeyboardManager(false);
  const keyboard = useKeyboardOverlap(frame, outOfView);
  return (
    <View ref={frame} style={{ flex: 1, alignSelf: 'stretch', paddingBottom: outOfView + keyboard + gap }}>
      {children}
    </View>
  );
};
