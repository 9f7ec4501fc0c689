import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import PhoneNumberInput from '@/components/forms/PhoneNumberInput';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { ProfileNames } from '@/domain/profile/Profile';
import { PageContainer } from '@/flows/onboarding/kit/PageContainer';
import { PageSubTitle } from '@/flows/onboarding/kit/PageHeader';
import { WithCampaignLinkInfo } from '@/flows/onboarding/kit/WithCampaignLinkInfo';

interface PhoneNumberPageContentProps {
  prefix: string;
  phone: string;
  isValid: boolean;
  captchaId: string;
  /** Whether the number is for an account to which the user has already signed in. */
  isConnecting?: boolean;
  otherWays?: ReactNode;
  scaled?: Rpx;
  onPrefixChange: (prefix: string) => void;
  onPhoneChange: (phone: string) => void;
  onNext: () => void;
}

const greeting = (inviter?: ProfileNames) =>
  inviter
    ? `Accept ${nicknameWithInitial(inviter)}'s invitation by\nentering your phone number to\nlog in or sign up.\n${' '.repeat(12)}`
    : 'Enter your phone number to \nlog in or sign up.';

export const PhoneNumberPageContent = ({
  prefix,
  phone,
  isValid,
  captchaId,
  isConnecting = false,
  otherWays,
  scaled,
  onPrefixChange,
  onPhoneChange,
  onNext,
}: PhoneNumberPageContentProps) => {
  const { rpx } = useResponsiveContext();
  const scale = scaled ?? rpx;
  const text = { color: 'white', fontSize: scale(24) };
  const underline = ({ focused }: { focused: boolean }) => focused && { borderBottomColor: Colors.Lime };
  return (
    <PageContainer
      scaled={scaled}
      title={isConnecting ? 'Confirm phone number' : "Let's get started"}
      subTitle={
        isConnecting ? (
          'We will use this information to\nsecure your account'
        ) : (
          <WithCampaignLinkInfo>
            {(link) => <PageSubTitle scaled={scale} text={greeting(link?.profile)} />}
          </WithCampaignLinkInfo>
        )
      }
      showTermsPrivacyStatement
      isNextButtonDisabled={!isValid}
      onNextButtonPress={onNext}
    >
      <View style={{ marginHorizontal: scale(57), marginTop: scale(20), alignItems: 'center' }}>
        <PhoneNumberInput
          style={{ height: scale(44) }}
          prefix={{
            value: prefix,
            onChange: onPrefixChange,
            keyboardAppearance: 'dark',
            inputStyle: text,
            containerStyle: (state) => [{ width: scale(64) }, underline(state)],
          }}
          phone={{
            value: phone,
            onChange: onPhoneChange,
            onSubmitEditing: isValid ? onNext : undefined,
            keyboardAppearance: 'dark',
            placeholderTextColor: '#8C8C8C',
            inputStyle: text,
            containerStyle: (state) => [
              { flexGrow: 0, flexShrink: 0, width: scale(190), marginLeft: scale(12) },
              underline(state),
            ],
          }}
        />
      </View>
      {otherWays}
      {Platform.OS === 'web' && <View nativeID={captchaId} />}
    </PageContainer>
  );
};
