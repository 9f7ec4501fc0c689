import { StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOut } from 'react-native-reanimated';
import type { useEmailTextControl } from '@/appComponents/email/useEmailTextControl';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { LinkButton } from '@/flows/onboarding/kit/LinkButton';
import { PageContainer } from '@/flows/onboarding/kit/PageContainer';
import { InfoTip } from '@/flows/onboarding/name/InfoTip';
import { SignUpField } from '@/flows/onboarding/name/SignUpField';

interface EmailPageContentProps extends Omit<ReturnType<typeof useEmailTextControl>, 'email'> {
  value: string;
  onNext: () => void;
  scaled?: Rpx;
}

export const EmailPageContent = ({
  value,
  status,
  errorMsg,
  isValid,
  suggestion,
  onChange,
  onFocus,
  onBlur,
  onNext,
  scaled: pageScale,
}: EmailPageContentProps) => (
  <PageContainer
    title="Drop your info below"
    scaled={pageScale}
    isNextButtonDisabled={!isValid}
    onNextButtonPress={onNext}
  >
    {(scaled) => (
      <>
        <InfoTip msg="Please enter your email" scaled={scaled} />
        <SignUpField
          value={value}
          status={status}
          errorMsg={errorMsg}
          onChangeText={onChange}
          onFocus={onFocus}
          onBlur={onBlur}
          onSubmitEditing={isValid ? onNext : undefined}
          placeholder="Email"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus
          scaled={scaled}
        />
        {suggestion && (
          <Animated.View
            entering={FadeInUp.duration(150)}
            exiting={FadeOut.duration(150)}
            style={[styles.suggestion, { marginTop: scaled(12), marginHorizontal: scaled(20) }]}
          >
            <Typography.Text size={scaled(12)} lineHeight={scaled(18)} color="#8c8c8c">
              Did you mean:{' '}
            </Typography.Text>
            <LinkButton
              text={suggestion.full}
              onPress={() => onChange(suggestion.full)}
              textStyle={{ fontFamily: FontFamily.SemiBold }}
              scaled={scaled}
            />
          </Animated.View>
        )}
      </>
    )}
  </PageContainer>
);

const styles = StyleSheet.create({
  suggestion: { flexDirection: 'row', flexWrap: 'wrap' },
});
