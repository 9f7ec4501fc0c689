import type { StackNavigationOptions } from '@react-navigation/stack';
import { Pressable, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { CentralizedScrollView } from '@/components/lists/CentralizedScrollView';
import { centerModalOption } from './centerModalOption';
import { Dialog } from './Dialog';
import { RisingModalLayer, type RisingModalProps } from './RisingModalLayer';

/** Stack options for a page that shows a `FlexModalWrapper`. */
export const modalWrapperOptions = (): StackNavigationOptions => ({
  ...centerModalOption,
  detachPreviousScreen: false,
});

/** The page as a card in the middle of the screen, as high as its content but at least `minHeight`. */
export const FlexModalWrapper = ({
  minHeight = 600,
  maxWidth,
  scrollEnabled,
  children,
  ...layer
}: RisingModalProps) => (
  <RisingModalLayer {...layer}>
    {({ style: cardMotion, onEscape }) => (
      <CentralizedScrollView
        scrollEnabled={scrollEnabled}
        contentContainerStyle={[styles.content, { maxWidth }]}
      >
        <Pressable accessible={false} tabIndex={-1} style={styles.press}>
          <Dialog style={[styles.card, { minHeight }, cardMotion]} onEscape={onEscape}>
            <SafeAreaInsetsContext.Provider value={NO_INSETS}>
              <UserInterfaceIdiomProvider name="flex-modal" userInterfaceStyle="light">
                {children}
              </UserInterfaceIdiomProvider>
            </SafeAreaInsetsContext.Provider>
          </Dialog>
        </Pressable>
      </CentralizedScrollView>
    )}
  </RisingModalLayer>
);

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

const styles = StyleSheet.create({
  content: { width: '95%', alignSelf: 'center' },
  press: { cursor: 'auto' },
  card: {
    marginVertical: 30,
    marginHorizontal: 5,
    backgroundColor: 'white',
    borderRadius: 15,
    overflow: 'hidden',
  },
});
