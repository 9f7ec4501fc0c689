import { use, useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { interpolate, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { AsideContext } from './AsideContext';
import { Dialog } from './Dialog';
import { DraftsProvider, discard, noDrafts, useDrafts } from './drafts';
import { ModalBackdrop } from './ModalBackdrop';
import { ModalWrapperContext } from './ModalWrapperContext';
import type { ModalWrapperProps } from './ModalWrapperProps';
import { useModalMotion } from './useModalMotion';

/** Minimum distance between the card and the edges of the window. */
const MARGIN = 16;
/** A black card on a black page casts no shadow: a faint line shows where it ends. */
const EDGE = '0px 0px 0px 1px rgba(255, 255, 255, 0.16)';
const RESIZE = { transitionProperty: 'height', transitionDuration: 220 } as const;
const ASIDE_SHADOW = 48;
/** Critically damped: an overshoot would show a gap between the panel and the edge of the screen. */
const slideIn = () => withSpring(1, { mass: 1, stiffness: 260, damping: 33 });

/**
 * Shows the page as a card, a side panel or a plain page. All three have the same component tree, so that rotating the
 * window keeps what was typed.
 */
export const ModalWrapper = ({
  ref,
  form = 'card',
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
  const isPage = form === 'page';
  const isAside = form === 'aside';
  const isCard = form === 'card';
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
  const asideWidth = Math.min(rpx(414), window.width);
  const aside = useMemo(() => ({ width: asideWidth }), [asideWidth]);
  const outerAside = use(AsideContext);

  const {
    backdrop,
    card: shown,
    leave,
    isLeaving,
  } = useModalMotion({
    isStill: isPage,
    onLeft: isPage ? undefined : onClose,
    enterCard: isAside ? slideIn : undefined,
  });
  useImperativeHandle(ref, () => ({ dismiss: leave }));
  const motion = useAnimatedStyle(() => {
    const away = 1 - shown.value;
    if (isAside) return { opacity: 1, transform: [{ translateX: away * (asideWidth + ASIDE_SHADOW) }] };
    if (isPage) return { opacity: 1, transform: [] };
    return {
      opacity: interpolate(shown.value, [0, 0.6], [0, 1], 'clamp'),
      transform: [{ translateY: 28 * away }, { scale: 1 - 0.05 * away }],
    };
  });

  const drafts = useDrafts(!isPage);
  const dismissCard = () => {
    onDismiss?.();
    leave();
  };
  const dismiss = dismissible && !isPage && !isLeaving ? () => discard(drafts, dismissCard) : undefined;
  const cardSize = {
    width: Math.min(width ?? rpx(414), window.width - 2 * MARGIN),
    height: Math.min(
      heights.at(-1)?.height ?? height ?? rpx(750),
      window.height - insets.top - insets.bottom - 2 * MARGIN,
    ),
  };
  const background = { backgroundColor: backgroundColor ?? (isDark ? '#191919' : '#fff') };
  const shadow = `0px 24px 64px ${shadowColor}`;
  const looks = {
    page: { place: styles.fill, box: styles.fill, background: styles.fill },
    aside: { place: styles.atTheSide, box: [styles.fill, aside], background: [styles.aside, background] },
    card: {
      place: [styles.inTheMiddle, contentContainerStyle],
      box: [cardSize, RESIZE],
      background: [
        styles.card,
        background,
        { boxShadow: backgroundColor === 'transparent' ? shadow : `${EDGE}, ${shadow}` },
      ],
    },
  };
  const look = looks[form];
  return (
    <View style={isPage ? styles.fill : styles.layer} pointerEvents={isLeaving ? 'none' : 'auto'}>
      {!isPage && <ModalBackdrop shown={backdrop} color={backdropBackgroundColor} onPress={dismiss} />}
      <View style={look.place} pointerEvents="box-none">
        <Dialog role={isPage ? 'none' : 'dialog'} style={[look.box, motion]} onEscape={dismiss}>
          <View style={look.background}>
            <ModalWrapperContext value={isCard ? scope : null}>
              <AsideContext value={isAside ? aside : outerAside}>
                <DraftsProvider value={isLeaving ? noDrafts : drafts}>{children}</DraftsProvider>
              </AsideContext>
            </ModalWrapperContext>
          </View>
          {isCard && decoratedView}
        </Dialog>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  fill: { flex: 1 },
  inTheMiddle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  atTheSide: { flex: 1, alignItems: 'flex-end', overflow: 'hidden' },
  card: { flex: 1, borderRadius: 16, overflow: 'hidden' },
  aside: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    boxShadow: `0px 0px ${ASIDE_SHADOW}px rgba(0, 0, 0, 0.35)`,
  },
});
