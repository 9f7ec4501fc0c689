import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { FontFamily } from '@/components/look/FontFamily';
import { ModalWrapper } from '@/components/modals/ModalWrapper';

export const showSetupScreenOptions = {
  headerMode: 'screen',
  headerTitleAlign: 'center',
  headerTitleStyle: { fontFamily: FontFamily.SemiBold },
  headerBackTitle: ' ',
  headerBackImage: () => <HeaderBackIcon fill="#000" />,
  headerShadowVisible: false,
  headerStyle: { borderBottomWidth: 0, elevation: 0 },
  // Browsers would let a long page grow, and its button with it out of view.
  cardStyle: { backgroundColor: 'white', maxHeight: '100%' },
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
} satisfies StackNavigationOptions;

/** Holds the pages on which a show is prepared: a whole page on phones, a card on wide layouts. */
export const ShowSetupFrame = ({ children }: { children: ReactNode }) => {
  const isMobile = useIsMobileLayout();
  return (
    <UserInterfaceIdiomProvider name="golive" userInterfaceStyle="light">
      {isMobile ? children : <ModalWrapper dismissible>{children}</ModalWrapper>}
    </UserInterfaceIdiomProvider>
  );
};
