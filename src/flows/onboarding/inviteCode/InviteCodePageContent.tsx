import type { CheckedText } from '@/components/forms/useCheckedText';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { Typography } from '@/components/look/Typography';
import { PageContainer } from '@/flows/onboarding/kit/PageContainer';
import { InfoTip } from '@/flows/onboarding/name/InfoTip';
import { SignUpField } from '@/flows/onboarding/name/SignUpField';

interface InviteCodePageContentProps extends CheckedText {
  onNext: () => void;
  onSkip: () => void;
  scaled?: Rpx;
}

export const InviteCodePageContent = ({
  value,
  onChange,
  isValid,
  status,
  errorMsg,
  onFocus,
  onBlur,
  onNext,
  onSkip,
  scaled: pageScale,
}: InviteCodePageContentProps) => (
  <PageContainer
    title="Your account is ready!"
    canGoBack={false}
    scaled={pageScale}
    showSkipButton
    onSkipButtonPress={onSkip}
    isNextButtonDisabled={!isValid}
    onNextButtonPress={onNext}
  >
    {(scaled) => (
      <>
        <Typography.Text
          family="sequel100Black45"
          align="center"
          color="white"
          size={scaled(20)}
          lineHeight={scaled(26)}
          mt={scaled(40)}
        >
          Enter invite code
        </Typography.Text>
        <InfoTip msg="if you received one from a store or seller" scaled={scaled} />
        <SignUpField
          value={value}
          status={status}
          errorMsg={errorMsg}
          onChangeText={onChange}
          onFocus={onFocus}
          onBlur={onBlur}
          onSubmitEditing={isValid ? onNext : undefined}
          placeholder="Invite code"
          autoComplete="off"
          autoCorrect={false}
          autoFocus
          editableWhileLoading
          scaled={scaled}
        />
      </>
    )}
  </PageContainer>
);
