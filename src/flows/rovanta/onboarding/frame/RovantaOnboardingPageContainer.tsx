/*
 * Wraps the contents of a setup step in a StepPage and ties the page to the flow. The step alone
 * decides the text and action of the button, and it is registered as the flow's current step while
 * the page is in front. Pages only choose whether the button is shown or disabled and what
 * surrounds it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { StepPage } from '@/components/steps/StepPage';
import type { RovantaOnboardingStep } from '@/flows/rovanta/onboarding/rovantaOnboardingSteps';
import { BottomActionButton } from './BottomActionButton';
import { useRovantaOnboardingBottomAction } from './useRovantaOnboardingBottomAction';
import { useRovantaOnboardingStep } from './useRovantaOnboardingStep';

interface RovantaOnboardingPageContainerProps {
  step: RovantaOnboardingStep;
  nextButtonDisabled?: boolean;
  /**
   * False removes the whole bar, including the contents above and below the button.
   */
  shouldShowBottomAction?: boolean;
  /** Shown above the button. */
  beforeContents?: ReactNode;
  /** Shown below the button. */
  afterContents?: ReactNode;
  children?: ReactNode;
}

/** A page of the setup, with the step's button at the bottom. */
export const RovantaOnboardingPageContainer = ({
  step,
  nextButtonDisabled,
  shouldShowBottomAction = true,
  beforeContents,
  afterContents,
  children,
}: RovantaOnboardingPageContainerProps) => {
  const { rpx } = useResponsiveContext();
  // Both hooks run even if the bar is hidden, so a page without a button still sets the step and
  // answers the back arrow.
  const { loading, actionText, onNextPress } = useRovantaOnboardingBottomAction({ step });
  useRovantaOnboardingStep(step);
  const bar = (
    <View style={{ gap: rpx(10) }}>
      {beforeContents}
      <BottomActionButton
        text={actionText}
        loading={loading}
        disabled={nextButtonDisabled}
        onPress={onNextPress}
      />
      {afterContents}
    </View>
  );
  return (
    <StepPage
      shadeColor="#17141F"
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: rpx(20), paddingTop: rpx(20) }}
      bar={shouldShowBottomAction && bar}
    >
      {children}
    </StepPage>
  );
};
