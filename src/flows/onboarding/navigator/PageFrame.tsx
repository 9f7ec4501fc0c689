import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { dropShadow } from '@/components/layout/dropShadow';
import { ResponsiveContext } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { WelcomePicture } from '@/flows/onboarding/gettingStarted/WelcomePicture';

const CARD = { width: 440, height: 780 };
const MARGIN = 24;

/** On phones and tablets, a page fills the window. In a desktop window it is in a card, with the layout for phones. */
export const PageFrame = ({ children }: PropsWithChildren) => {
  const scope = useResponsiveContext();
  const { dimens, isMobile, isTablet } = scope;
  const isCard = !isMobile && !isTablet;
  const card = { ...CARD, height: Math.min(CARD.height, dimens.height - 2 * MARGIN) };
  const inCard = { ...scope, dimens: card, isMobile: true, isMobilePhone: true };
  return (
    <View style={styles.fill}>
      {isCard && <WelcomePicture />}
      <View style={isCard ? [styles.card, card] : styles.fill}>
        <ResponsiveContext value={isCard ? inCard : scope}>{children}</ResponsiveContext>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: {
    margin: 'auto',
    overflow: 'hidden',
    borderRadius: 28,
    backgroundColor: 'black',
    ...dropShadow(0, 24, 80, 'rgba(18, 6, 60, 0.6)'),
  },
});
