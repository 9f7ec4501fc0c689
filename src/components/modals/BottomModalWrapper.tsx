import type { StackNavigationOptions } from '@react-navigation/stack';
import { ScrollView, StyleSheet } from 'react-native';
import { isMobileLayout } from '@/components/layout/isMobileLayout';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { centerModalOption } from './centerModalOption';
import { Dialog } from './Dialog';
import { RisingModalLayer, type RisingModalProps } from './RisingModalLayer';

/** Stack options for a page that shows a `BottomModalWrapper`. */
export const modalWrapperOptions = (): StackNavigationOptions =>
  isMobileLayout()
    ? { headerShown: false, presentation: 'modal', headerStatusBarHeight: 0 }
    : centerModalOption;

interface BottomModalWrapperProps extends RisingModalProps {
  /** Whether to keep the card above the keyboard. True by default. */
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
    {({ style: cardMotion, onEscape }) => (
      <ScrollView scrollEnabled={scrollEnabled} contentContainerStyle={[styles.content, { maxWidth }]}>
        <Dialog style={[styles.card, { minHeight }, cardMotion]} onEscape={onEscape}>
          <UserInterfaceIdiomProvider name="bottom-modal" userInterfaceStyle="light">
            {children}
          </UserInterfaceIdiomProvider>
        </Dialog>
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
