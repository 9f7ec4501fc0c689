import { useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { BehaviorSubject } from 'rxjs';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useOnBack } from '@/components/navigation/useOnBack';
import { isWeb } from '@/services/environment';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import type { AppModalEntry } from './AppModalContext';
import { Dialog } from './Dialog';

const STEP = { duration: 150, easing: Easing.linear };

/** Renders the modal in `slot`. The previous modal stays until its exit animation has ended. */
export const AppModalRoot = ({ slot }: { slot: BehaviorSubject<AppModalEntry | null> }) => {
  const [entry] = useBehaviorSubject(slot);
  const [shown, setShown] = useState<AppModalEntry | null>();
  const fade = useSharedValue(0);
  const swap = useSharedValue(0);

  useEffect(() => {
    const showEntry = () => setShown(entry);
    const showNext = (finished?: boolean) => {
      'worklet';
      if (finished) scheduleOnRN(showEntry);
    };
    // Closes the keyboard, which would cover the card's buttons: the card only moves up for a keyboard that opens
    // later.
    if (entry && !shown && !isWeb) Keyboard.dismiss();
    if (entry && (!shown || entry._modalKey === shown._modalKey)) {
      setShown(entry);
      fade.value = withTiming(1, STEP);
      swap.value = withTiming(0, STEP);
    } else if (entry) swap.value = withTiming(1, STEP, showNext);
    else if (shown) fade.value = withTiming(0, STEP, showNext);
    else swap.value = 0;
  }, [entry, shown, fade, swap]);

  const dismiss = () => {
    entry?.onDismiss?.();
  };
  useOnBack(dismiss, Boolean(entry), true);

  const layer = useAnimatedStyle(() => ({ opacity: fade.value }));
  const card = useAnimatedStyle(() => ({
    opacity: 1 - swap.value,
    transform: [{ translateY: interpolate(fade.value + swap.value, [0, 1, 2], [400, 0, 100]) }],
  }));
  // After a card has closed, a late press on it would hit the page beneath.
  if (!shown) return shown === null && <SecondPressGuard duration={500} />;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={StyleSheet.absoluteFill}
      pointerEvents={entry ? 'auto' : 'box-only'}
    >
      <Animated.ScrollView
        style={[styles.layer, layer]}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <Pressable
          style={styles.backdrop}
          onPress={() => shown.onDismiss?.()}
          accessible={false}
          tabIndex={-1}
        />
        <SecondPressGuard key={shown._modalKey} duration={500} />
        <Dialog
          style={[styles.card, shown.containerStyle, card]}
          onEscape={entry?._modalKey === shown._modalKey ? shown.onDismiss : undefined}
        >
          <UserInterfaceIdiomProvider name="app-modal" userInterfaceStyle="light">
            {shown.children}
          </UserInterfaceIdiomProvider>
        </Dialog>
      </Animated.ScrollView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.54)' },
  content: { flexGrow: 1, justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  card: {
    marginVertical: 30,
    marginHorizontal: 5,
    alignSelf: 'center',
    width: '95%',
    maxWidth: 375,
    backgroundColor: 'white',
    borderRadius: 15,
  },
});
