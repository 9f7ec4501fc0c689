import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Dialog } from './Dialog';
import type { ModalWrapperHandle } from './ModalWrapperProps';
import { useModalMotion } from './useModalMotion';

export interface RisingModalProps {
  ref?: Ref<ModalWrapperHandle>;
  /** Whether a press outside the card closes it. */
  dismissible?: boolean;
  minHeight?: number;
  maxWidth?: number;
  scrollEnabled?: boolean;
  children?: ReactNode;
}

interface RisingModalLayerProps extends Pick<RisingModalProps, 'ref' | 'dismissible'> {
  keyboardEnabled?: boolean;
  /** Renders the card: a `Dialog` with the given properties. */
  children: (card: Pick<ComponentProps<typeof Dialog>, 'style' | 'onEscape'>) => ReactNode;
}

const RISE = 400;
const fadeIn = () => withTiming(1, { duration: 300 });
const rise = () => withTiming(1, { duration: 250, easing: Easing.linear });

/** Dims the page below, and lets a card rise over it and sink again. */
export const RisingModalLayer = ({
  ref,
  dismissible,
  keyboardEnabled = true,
  children,
}: RisingModalLayerProps) => {
  const insets = useSafeAreaInsets();
  const { backdrop, card, leave, isLeaving } = useModalMotion({ enterBackdrop: fadeIn, enterCard: rise });
  useImperativeHandle(ref, () => ({ dismiss: leave }));
  const fade = useAnimatedStyle(() => ({ opacity: backdrop.value }));
  const cardMotion = useAnimatedStyle(() => ({ transform: [{ translateY: RISE * (1 - card.value) }] }));
  const dismiss = dismissible ? leave : undefined;
  return (
    <Animated.View
      style={[styles.backdrop, { paddingTop: insets.top }, fade]}
      pointerEvents={isLeaving ? 'none' : 'auto'}
    >
      <Pressable style={styles.fill} onPress={dismiss} accessible={false} tabIndex={-1}>
        <KeyboardAvoidingView behavior="padding" enabled={keyboardEnabled} style={styles.fill}>
          {children({ style: cardMotion, onEscape: dismiss })}
        </KeyboardAvoidingView>
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.54)', overflow: 'hidden' },
  fill: { flex: 1, cursor: 'auto' },
});
