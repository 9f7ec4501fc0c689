import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { PageContainer } from '@/flows/onboarding/kit/PageContainer';
import { InfoTip } from '@/flows/onboarding/name/InfoTip';
import { SignUpField } from '@/flows/onboarding/name/SignUpField';
import type { useUsernameTextControl } from './useUsernameTextControl';

interface UsernamePageContentProps extends ReturnType<typeof useUsernameTextControl> {
  onNext: () => void;
  loading?: boolean;
  scaled?: Rpx;
}

export const UsernamePageContent = ({
  value,
  status,
  isValid,
  errorMsg,
  onChange,
  onFocus,
  onBlur,
  onNext,
  loading,
  scaled: pageScale,
}: UsernamePageContentProps) => {
  const canGoOn = isValid && status !== 'loading';
  return (
    <PageContainer
      title="Pick your username"
      scaled={pageScale}
      isNextButtonDisabled={!canGoOn}
      isNextButtonLoading={loading}
      onNextButtonPress={onNext}
    >
      {(scaled) => (
        <>
          <InfoTip msg="You can change it later in settings" scaled={scaled} />
          <SignUpField
            value={value}
            status={status}
            errorMsg={errorMsg}
            onChangeText={onChange}
            onFocus={onFocus}
            onBlur={onBlur}
            onSubmitEditing={canGoOn ? onNext : undefined}
            placeholder="Username"
            autoComplete="username-new"
            autoCapitalize="none"
            autoCorrect={false}
            autoFocus
            editableWhileLoading
            scaled={scaled}
          />
        </>
      )}
    </PageContainer>
  );
};
