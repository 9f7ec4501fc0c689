import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { kitSection } from '@/app/developer/kit/kitSection';
import { linking } from '@/app/linking/linking';
import { useTrackNavigator } from '@/appComponents/analytics/useTrackNavigator';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { NavigationContainerRefProvider } from '@/components/navigation/NavigationContainerRefProvider';
import { navigationRef } from './navigationRef';

// Each font weight is a separate font family, so `fontWeight` itself is always normal.
const face = (fontFamily: string) => ({ fontFamily, fontWeight: '400' as const });

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: Colors.Gray2, background: '#000' },
  fonts: {
    regular: face(FontFamily.Normal),
    medium: face(FontFamily.SemiBold),
    bold: face(FontFamily.Bold),
    heavy: face(FontFamily.Black),
  },
};

export const RoutesContainer = ({ children }: PropsWithChildren) => {
  const { onReady, onStateChange } = useTrackNavigator('', navigationRef);
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={onReady}
      onStateChange={onStateChange}
      theme={theme}
      linking={kitSection === undefined ? linking : undefined}
      // Pages set the document's title themselves.
      documentTitle={{ enabled: false }}
    >
      <NavigationContainerRefProvider navigationRef={navigationRef}>
        {children}
      </NavigationContainerRefProvider>
    </NavigationContainer>
  );
};
