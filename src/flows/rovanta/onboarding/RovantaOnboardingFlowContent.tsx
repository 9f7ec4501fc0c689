import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { useLeaveScreen } from '@/components/buttons/useLeaveScreen';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import { Typography } from '@/components/look/Typography';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';
import type { RootStackParamList } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useLeaveThen } from '@/components/navigation/useLeaveThen';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { ProgressLine } from '@/components/steps/ProgressLine';
import { StepHeader } from '@/components/steps/StepHeader';
import { useFlowCardSize } from '@/flows/rovanta/useFlowCardSize';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { RovantaOnboardingFinishedPage } from './pages/RovantaOnboardingFinishedPage';
import { RovantaOnboardingGetStartedPage } from './pages/RovantaOnboardingGetStartedPage';
import { RovantaOnboardingPrerequisitesPage } from './pages/RovantaOnboardingPrerequisitesPage';
import { RovantaOnboardingSetupChannelsPage } from './pages/RovantaOnboardingSetupChannelsPage';
import { RovantaOnboardingSetupConnectionsPage } from './pages/RovantaOnboardingSetupConnectionsPage';
import { RovantaOnboardingProvider, useRovantaOnboardingContext } from './RovantaOnboardingContext';
import { canGoBackFrom, progressAt } from './rovantaOnboardingSteps';
import type { RovantaOnboardingParamList } from './useRovantaOnboardingNavigation';

const Stack = createStackNavigator<RovantaOnboardingParamList>();

const screens = {
  _getStarted: RovantaOnboardingGetStartedPage,
  _prerequisites: RovantaOnboardingPrerequisitesPage,
  _setupConnections: RovantaOnboardingSetupConnectionsPage,
  _setupChannels: RovantaOnboardingSetupChannelsPage,
  _finished: RovantaOnboardingFinishedPage,
};

const TITLE = 'Setup Rovanta';

const Content = ({ onClose }: { onClose: () => void }) => {
  const { currentStep$, goBack$ } = useRovantaOnboardingContext();
  const [step] = useBehaviorSubject(currentStep$);
  return (
    <View style={styles.flow}>
      <StepHeader canGoBack={canGoBackFrom(step)} onPrev={() => goBack$.next()} onClose={onClose}>
        <Typography.Title level={4} role="heading">
          {TITLE}
        </Typography.Title>
      </StepHeader>
      <ProgressLine progress={progressAt(step)} style={step === 'getStarted' && styles.unseen} />
      <SignedInOnly>
        {() => (
          <Stack.Navigator
            screenOptions={flowScreenOptions({ title: TITLE, headerShown: false, cardStyle: styles.page })}
          >
            {spreadScreens(Stack.Screen, screens)}
          </Stack.Navigator>
        )}
      </SignedInOnly>
    </View>
  );
};

type FlowParams = NonNullable<RootStackParamList['setupRovanta']>;

const FlowWrapper = ({ isActive, onFinished, onClosed, nonMobileLayout = 'modal' }: FlowParams) => {
  const cardSize = useFlowCardSize(775);
  const leave = useLeaveScreen();
  const leaveThen = useLeaveThen();
  const root = useRootNavigation();

  const isClosed = useRef(false);
  const notifyClosed = usePersistFn(() => {
    if (!isClosed.current) onClosed?.();
    isClosed.current = true;
  });
  // The browser's Back and Android's back button bypass the flow's own buttons: `onClosed` is then called on unmount.
  useEffect(() => {
    isClosed.current = false;
    return notifyClosed;
  }, [notifyClosed]);
  const close = usePersistFn(() => {
    if (isClosed.current) return;
    leave();
    notifyClosed();
  });
  const finish = usePersistFn(() => {
    if (isClosed.current) return;
    leaveThen(() => root.navigate('createRovanta'));
    notifyClosed();
    onFinished?.();
  });

  return (
    <FlowFrame
      userInterfaceStyle="dark"
      nonMobileLayout={nonMobileLayout}
      dismissible={nonMobileLayout !== 'modal'}
      {...cardSize}
    >
      <RovantaOnboardingProvider isActive={isActive} finish={finish}>
        <Content onClose={close} />
      </RovantaOnboardingProvider>
    </FlowFrame>
  );
};

/** Five steps that connect a seller's Facebook page and Instagram account to the auto-reply service. */
const RovantaOnboardingFlowContent = (params: FlowParams) => (
  <ResponsiveContextProvider highDPI={false}>
    <FlowWrapper {...params} />
  </ResponsiveContextProvider>
);
export default RovantaOnboardingFlowContent;

const styles = StyleSheet.create({
  flow: { flex: 1, backgroundColor: '#000' },
  page: { backgroundColor: '#000' },
  unseen: { opacity: 0 },
});
