import { useContext, useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import type { OnboardingPostParams } from '@/components/navigation/routes';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { ContinuousOnboardingPresenterContext } from '@/flows/lessons/ContinuousOnboardingPresenterContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { OnboardingPushCard } from './OnboardingPushCard';

const ContinuousOnboardingPostItemPageContent = ({
  item,
  testMode,
  onClose,
  onFinished,
  onCtaButtonPress,
}: OnboardingPostParams) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const isMobile = useIsMobileLayout();
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const [presentedPostIds] = useBehaviorSubject(
    useContext(ContinuousOnboardingPresenterContext).presentedPostIds$,
  );
  // On phones the card begins below the status bar, whose background is black: its text must be light.
  useStatusBarStyle('light');
  // Called on unmount: after the closing transition, whichever way the page was left.
  useEffect(() => onFinished, [onFinished]);

  const close = () => {
    onClose();
    goBack();
  };
  // `CTAButton` closes the page itself.
  const act = () => {
    onCtaButtonPress();
    onClose();
  };
  const isLandscape = item.videoSize && item.videoSize.height < item.videoSize.width;
  return (
    <FlowFrame dismissible={false} width={540} height={isLandscape ? 600 : 959}>
      <LayoutMeasurer>
        <OnboardingPushCard
          item={item}
          testMode={testMode}
          play={presentedPostIds.at(-1) === item.id}
          isMobileLayout={isMobile}
          style={
            isMobile ? { marginTop: rpx(15), marginBottom: rpx(15) + bottom } : { marginVertical: rpx(30) }
          }
          onDone={close}
          onCtaButtonPress={act}
        />
      </LayoutMeasurer>
    </FlowFrame>
  );
};
export default ContinuousOnboardingPostItemPageContent;
