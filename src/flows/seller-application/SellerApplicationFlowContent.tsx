import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { BehaviorSubject, Subject } from 'rxjs';
import { useCampaignTracker } from '@/appComponents/campaigns/useCampaignTracker';
import { useSuppressLoginPresentation } from '@/appComponents/login/useSuppressLoginPresentation';
import { isSellerApplicationFlowActive$ } from '@/appComponents/sellerApplication/isSellerApplicationFlowActive$';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';
import type { RootStackParamList } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { utmParameters$ } from '@/services/campaigns/utmParameters$';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { SellerApplicationAccountInfoPage } from './account/SellerApplicationAccountInfoPage';
import { SellerApplicationCodeVerifyPage } from './account/SellerApplicationCodeVerifyPage';
import { NavHeader } from './frame/NavHeader';
import { SellerApplicationProgressBar } from './frame/SellerApplicationProgressBar';
import { SelectStatePage } from './personal/SelectStatePage';
import { SellerApplicationPersonalInfoPage } from './personal/SellerApplicationPersonalInfoPage';
import { SellerApplicationProvider, useSellerApplicationContext } from './SellerApplicationContext';
import { SellerApplicationSuccessPage } from './SellerApplicationSuccessPage';
import { SellerApplicationGetStartedPage } from './start/SellerApplicationGetStartedPage';
import { SellerApplicationStoreInfoPage } from './store/SellerApplicationStoreInfoPage';
import type { SellerApplicationParamList } from './useSellerApplicationNavigation';

const Stack = createStackNavigator<SellerApplicationParamList>();

const screens = {
  _getStarted: SellerApplicationGetStartedPage,
  _accountInfo: SellerApplicationAccountInfoPage,
  _codeVerify: SellerApplicationCodeVerifyPage,
  _personalInfo: SellerApplicationPersonalInfoPage,
  _storeInfo: SellerApplicationStoreInfoPage,
  _success: SellerApplicationSuccessPage,
  _selectState: SelectStatePage,
};

const Content = ({ onClose }: { onClose: () => void }) => {
  const { form, headerVisible$, prevStep$ } = useSellerApplicationContext();
  const [headerVisible] = useBehaviorSubject(headerVisible$);
  const { step } = form.value;
  return (
    <LayoutMeasurer style={styles.flow}>
      {headerVisible && (
        <>
          <NavHeader
            canGoBack={step === 'codeVerify' || step === 'personalInfo' || step === 'storeInfo'}
            onPrev={() => prevStep$.next()}
            onClose={onClose}
          />
          {step !== 'getStarted' && (
            <LinearGradient
              colors={['rgba(255, 255, 255, 0.15)', 'rgba(221, 221, 221, 0.35)']}
              locations={[0, 0.25]}
              start={{ x: 0, y: 0.5 }}
              end={{ x: 1, y: 0.5 }}
              style={styles.separator}
            />
          )}
          {step !== 'getStarted' && step !== 'finished' && <SellerApplicationProgressBar step={step} />}
        </>
      )}
      <Stack.Navigator
        initialRouteName="_getStarted"
        screenOptions={flowScreenOptions({ cardStyle: styles.flow })}
      >
        {spreadScreens(Stack.Screen, screens)}
      </Stack.Navigator>
    </LayoutMeasurer>
  );
};

type FlowParams = NonNullable<RootStackParamList['becomeASeller']>;

const FlowWrapper = ({ c, nonMobileLayout = 'modal', onGoBack }: FlowParams) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  const [trackingParameters] = useBehaviorSubject(utmParameters$);
  const signals = useStableRef(() => ({
    headerVisible$: new BehaviorSubject(true),
    prevStep$: new Subject<void>(),
    submitted$: new BehaviorSubject(false),
  }));
  useCampaignTracker(c);
  useSuppressLoginPresentation('seller application flow');
  useEffect(() => {
    isSellerApplicationFlowActive$.next(true);
    return () => isSellerApplicationFlowActive$.next(false);
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the flow opens once
  useEffect(() => {
    AnalyticEvents.default.sellerApplicationOpen({ platform: Platform.OS }, trackingParameters);
  }, []);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (!signals.submitted$.value)
          AnalyticEvents.default.sellerApplicationAborted({ platform: Platform.OS }, trackingParameters);
      }),
    [navigation, signals, trackingParameters],
  );

  const close = () => navigation.pop();
  return (
    <FlowFrame
      userInterfaceStyle="dark"
      nonMobileLayout={nonMobileLayout}
      dismissible={nonMobileLayout !== 'modal'}
      height={rpx(775)}
      backdropBackgroundColor="rgba(0, 0, 0, 0.5)"
    >
      <SellerApplicationProvider
        {...signals}
        trackingParameters={trackingParameters}
        onFinish={onGoBack ?? close}
      >
        <Content onClose={close} />
      </SellerApplicationProvider>
    </FlowFrame>
  );
};

/** The application to become a seller, up to the page that confirms it was sent. */
const SellerApplicationFlowContent = (params: FlowParams) => (
  <ResponsiveContextProvider highDPI={false}>
    <FlowWrapper {...params} />
  </ResponsiveContextProvider>
);
export default SellerApplicationFlowContent;

const styles = StyleSheet.create({
  flow: { backgroundColor: '#000' },
  separator: { height: 1 },
});
