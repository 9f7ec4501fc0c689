import { useEffect } from 'react';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import type { RootStackParamList } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { asksForInviteCode$ } from '@/services/campaigns/asksForInviteCode$';
import type { OnboardingParamList } from './navigator/OnboardingParamList';
import { OnboardingScreens } from './navigator/OnboardingScreens';
import { PageFrame } from './navigator/PageFrame';
import { useFirstOnboardingPage } from './navigator/useFirstOnboardingPage';
import { useLoginPresentation } from './navigator/useLoginPresentation';

const Stack = createStackNavigator<OnboardingParamList>();

/** Signing in and up, page by page. */
const OnboardingPageContent = ({
  initialRouteName,
  ...presentation
}: NonNullable<RootStackParamList['onboarding']>) => {
  useLoginPresentation(presentation);
  useEffect(() => () => asksForInviteCode$.next(false), []);
  const firstPage = useFirstOnboardingPage(initialRouteName);
  return (
    firstPage && (
      <ResponsiveContextProvider>
        <Stack.Navigator
          initialRouteName={firstPage}
          screenOptions={{ headerShown: false, cardStyle: { backgroundColor: '#000' } }}
          screenLayout={({ route, children }) =>
            route.name === '_gettingStarted' ? children : <PageFrame>{children}</PageFrame>
          }
        >
          {spreadScreens(Stack.Screen, OnboardingScreens)}
        </Stack.Navigator>
      </ResponsiveContextProvider>
    )
  );
};
export default OnboardingPageContent;
