import type { StyleProp, TextStyle } from 'react-native';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { Colors } from '@/components/look/Colors';
import { PageContainer } from '@/flows/onboarding/kit/PageContainer';
import { SignUpField } from '@/flows/onboarding/name/SignUpField';
import type { useEmailPasswordControls } from './useEmailPasswordControls';

type Controls = ReturnType<typeof useEmailPasswordControls>;

interface EmailPasswordPageContentProps {
  isValid: boolean;
  email: Controls['emailInputProps'];
  password: Controls['passwordInputProps'];
  errorMsg: string[];
  onNext: () => void;
  titleStyle?: StyleProp<TextStyle>;
  scaled?: Rpx;
}

export const EmailPasswordPageContent = ({
  isValid,
  email: { onChange: onEmailChange, errorMsg: _emailError, ...email },
  password: { onChange: onPasswordChange, errorMsg: _passwordError, ...password },
  errorMsg,
  onNext,
  titleStyle,
  scaled: pageScale,
}: EmailPasswordPageContentProps) => (
  <PageContainer
    title={'Sign in with email\nand assword'}
    titleStyle={titleStyle}
    subTitle="for development purpose only"
    subTitleStyle={{ color: Colors.Orange }}
    scaled={pageScale}
    isNextButtonDisabled={!isValid}
    onNextButtonPress={onNext}
  >
    {(scaled) => (
      <>
        <SignUpField
          {...email}
          onChangeText={onEmailChange}
          errorMsg={errorMsg}
          placeholder="Email"
          autoCapitalize="none"
          autoFocus
          scaled={scaled}
          style={{ marginTop: scaled(56) }}
        />
        <SignUpField
          {...password}
          onChangeText={onPasswordChange}
          placeholder="Password"
          secureTextEntry
          onSubmitEditing={isValid ? onNext : undefined}
          scaled={scaled}
          style={{ marginTop: scaled(10) }}
        />
      </>
    )}
  </PageContainer>
);
