import { type ReactNode, useEffect } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { StepPage } from '@/components/steps/StepPage';
import type { SellerApplicationStep } from '@/flows/seller-application/form/sellerApplicationFields';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { BottomActionBar } from './BottomActionBar';
import { useSellerApplicationBottomAction } from './useSellerApplicationBottomAction';
import { useSellerApplicationStep } from './useSellerApplicationStep';

interface SellerApplicationPageContainerProps {
  step: SellerApplicationStep;
  style?: StyleProp<ViewStyle>;
  /** Padding around the content, in addition to the bottom bar and the safe area. */
  paddingVertical?: number;
  paddingHorizontal?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  renderBottomActionContents?: () => ReactNode;
  children?: ReactNode;
}

const pageViewed = {
  getStarted: 'sellerApplicationGetStartedPageViewed',
  accountInfo: 'sellerApplicationAccountInfoPageViewed',
  codeVerify: 'sellerApplicationCodeVerifyPageViewed',
  personalInfo: 'sellerApplicationPersonalInfoPageViewed',
  storeInfo: 'sellerApplicationStoreInfoPageViewed',
  finished: 'sellerApplicationSuccessPageViewed',
} as const;

/** A page of the application, with the step's button at the bottom. */
export const SellerApplicationPageContainer = ({
  step,
  style,
  paddingVertical,
  paddingHorizontal,
  contentContainerStyle,
  renderBottomActionContents,
  children,
}: SellerApplicationPageContainerProps) => {
  const { rpx } = useResponsiveContext();
  const { form, trackingParameters } = useSellerApplicationContext();
  const action = useSellerApplicationBottomAction(step);
  useSellerApplicationStep(step);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is viewed once, when it opens
  useEffect(() => {
    AnalyticEvents.default[pageViewed[step]]({ platform: Platform.OS }, trackingParameters);
  }, []);
  return (
    <StepPage
      style={style}
      shadeColor="#232809"
      contentContainerStyle={[
        {
          paddingHorizontal: paddingHorizontal ?? rpx(20),
          paddingTop: paddingVertical ?? rpx(10),
          paddingBottom: paddingVertical ?? 0,
        },
        contentContainerStyle,
      ]}
      bar={
        action && (
          <BottomActionBar
            nextButtonText={action.actionText}
            nextButtonDisabled={!form.allValid}
            isLast={step === 'storeInfo'}
            onNext={() => void action.onNextPress()}
          >
            {renderBottomActionContents?.()}
          </BottomActionBar>
        )
      }
    >
      {children}
    </StepPage>
  );
};
