import { isValidEmailAddress } from '@/appComponents/email/isValidEmailAddress';
import { useCheckedText } from '@/components/forms/useCheckedText';
import { appEnvironment } from '@/services/environment';

const faultInEmail = (email: string) =>
  isValidEmailAddress(email.trim()) ? undefined : 'Please enter a valid email address';
const faultInPassword = (password: string) =>
  password.trim() ? undefined : 'Please enter the login password';

export const useEmailPasswordControls = () => {
  const { sampleEmail, samplePassword } = appEnvironment;
  const { isValid: hasEmail, ...email } = useCheckedText(faultInEmail, { initial: sampleEmail });
  const { isValid: hasPassword, ...password } = useCheckedText(faultInPassword, { initial: samplePassword });
  return {
    isValid: hasEmail && hasPassword,
    emailInputProps: { ...email, onChange: (text: string) => email.onChange(text.trim()) },
    passwordInputProps: password,
  };
};
