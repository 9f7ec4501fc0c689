import { useRef } from 'react';
import type { StyleProp, TextInput, TextStyle } from 'react-native';
import type { CheckedText } from '@/components/forms/useCheckedText';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { PageContainer } from '@/flows/onboarding/kit/PageContainer';
import { InfoTip } from './InfoTip';
import { SignUpField } from './SignUpField';

type NameField = Omit<CheckedText, 'isValid'>;

interface NameInfoPageContentProps {
  isValid: boolean;
  errorMsg: string[];
  firstName: NameField;
  lastName: NameField;
  onNext: () => void;
  titleStyle?: StyleProp<TextStyle>;
  scaled?: Rpx;
}

const controlProps = ({ value, status, onChange, onFocus, onBlur }: NameField) => ({
  value,
  status,
  onChangeText: onChange,
  onFocus,
  onBlur,
});

export const NameInfoPageContent = ({
  isValid,
  errorMsg,
  firstName,
  lastName,
  onNext,
  titleStyle,
  scaled: pageScale,
}: NameInfoPageContentProps) => {
  const lastNameField = useRef<TextInput>(null);
  return (
    <PageContainer
      title="Drop your info below"
      titleStyle={titleStyle}
      scaled={pageScale}
      isNextButtonDisabled={!isValid}
      onNextButtonPress={onNext}
    >
      {(scaled) => (
        <>
          <InfoTip msg="Please enter your first and last name" scaled={scaled} />
          <SignUpField
            {...controlProps(firstName)}
            errorMsg={errorMsg}
            placeholder="First name"
            autoComplete="given-name"
            autoFocus
            submitBehavior="submit"
            onSubmitEditing={() => lastNameField.current?.focus()}
            scaled={scaled}
          />
          <SignUpField
            {...controlProps(lastName)}
            ref={lastNameField}
            placeholder="Last name"
            autoComplete="family-name"
            onSubmitEditing={isValid ? onNext : undefined}
            scaled={scaled}
            style={{ marginTop: scaled(10) }}
          />
        </>
      )}
    </PageContainer>
  );
};
