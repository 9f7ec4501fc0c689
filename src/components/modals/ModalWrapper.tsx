import { useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Dialog } from './Dialog';
import { ModalBackdrop } from './ModalBackdrop';
import { ModalWrapperContext } from './ModalWrapperContext';
import type { ModalWrapperProps } from './ModalWrapperProps';
import { DraftProvider, useDraftGuard } from './useDraft';
import { useModalMotion } from './useModalMotion';

/** The least that stays free between the card and the window. */
const MARGIN = 16;
/** A black card on a black page casts no shadow: a faint line shows where it ends. */
const EDGE = '0px 0px 0px 1px rgba(255, 255, 255, 0.16)';
const RESIZE = { transitionProperty: 'height', transitionDuration: 220 } as const;

/** The page as a card in the middle of the screen. */
export const ModalWrapper = ({
  ref,
  width,
  height,
  dismissible = false,
  onDismiss,
  onClose,
  backgroundColor,
  backdropBackgroundColor,
  shadowColor = 'rgba(0, 0, 0, 0.35)',
  contentContainerStyle,
  decoratedView,
  children,
}: ModalWrapperProps) => {
  const { rpx } = useResponsiveContext();
  const isDark = useIsDarkMode();
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [heights, setHeights] = useState<readonly { height: number }[]>([]);
  const scope = useMemo(
    () => ({
      requestHeight: (height: number) => {
        const request = { height };
        setHeights((others) => [...others, request]);
        return () => setHeights((all) => all.filter((other) => other !== request));
      },
    }),
    [],
  );
  const { backdrop, card, leave, isLeaving } = useModalMotion({ onLeft: onClose });
  useImperativeHandle(ref, () => ({ dismiss: leave }));

  const cardMotion = useAnimatedStyle(() => ({
    opacity: interpolate(card.value, [0, 0.6], [0, 1], 'clamp'),
    transform: [
      { translateY: interpolate(card.value, [0, 1], [28, 0]) },
      { scale: interpolate(card.value, [0, 1], [0.95, 1]) },
    ],
  }));
  const size = {
    width: Math.min(width ?? rpx(414), window.width - 2 * MARGIN),
    height: Math.min(
      heights.at(-1)?.height ?? height ?? rpx(750),
      window.height - insets.top - insets.bottom - 2 * MARGIN,
    ),
  };
  const shadow = `0px 24px 64px ${shadowColor}`;
  const { drafts, beforeDismiss } = useDraftGuard();
  const dismissCard = () => {
    onDismiss?.();
    leave();
  };
  const dismiss = dismissible && !isLeaving ? () => beforeDismiss(dismissCard) : undefined;
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents={isLeaving ? 'none' : 'auto'}>
      <ModalBackdrop shown={backdrop} color={backdropBackgroundColor} onPress={dismiss} />
      <View style={[styles.place, contentContainerStyle]} pointerEvents="box-none">
        <Dialog style={[size, RESIZE, cardMotion]} onEscape={dismiss}>
          <View
            style={[
              styles.card,
              {
                backgroundColor: backgroundColor ?? (isDark ? '#191919' : '#fff'),
                boxShadow: backgroundColor === 'transparent' ? shadow : `${EDGE}, ${shadow}`,
              },
            ]}
          >
            <ModalWrapperContext.Provider value={scope}>
              <DraftProvider value={drafts}>{children}</DraftProvider>
            </ModalWrapperContext.Provider>
          </View>
          {decoratedView}
        </Dialog>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { flex: 1, borderRadius: 16, overflow: 'hidden' },
});
