import type { StackNavigationOptions } from '@react-navigation/stack';
import { ScrollView, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { isMobileLayout } from '@/components/layout/isMobileLayout';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { centerModalOption } from './centerModalOption';
import { RisingModalLayer, type RisingModalProps } from './RisingModalLayer';

/** For a page that shows a `BottomModalWrapper`. */
export const modalWrapperOptions = (): StackNavigationOptions =>
  isMobileLayout()
    ? { headerShown: false, presentation: 'modal', headerStatusBarHeight: 0 }
    : centerModalOption;

interface BottomModalWrapperProps extends RisingModalProps {
  /** Keeps the card above the keyboard. */
  keyboardEnabled?: boolean;
}

/** The page as a card at the bottom of the screen. */
export const BottomModalWrapper = ({
  minHeight = 600,
  maxWidth,
  scrollEnabled,
  children,
  ...layer
}: BottomModalWrapperProps) => (
  <RisingModalLayer {...layer}>
    {(cardMotion) => (
      <ScrollView scrollEnabled={scrollEnabled} contentContainerStyle={[styles.content, { maxWidth }]}>
        <Animated.View style={[styles.card, { minHeight }, cardMotion]} role="dialog" aria-modal>
          <UserInterfaceIdiomProvider name="bottom-modal" userInterfaceStyle="light">
            {children}
          </UserInterfaceIdiomProvider>
        </Animated.View>
      </ScrollView>
    )}
  </RisingModalLayer>
);

const styles = StyleSheet.create({
  content: { width: '100%', marginTop: 'auto', alignSelf: 'center' },
  card: {
    alignSelf: 'center',
    width: '100%',
    backgroundColor: 'white',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
  },
});
