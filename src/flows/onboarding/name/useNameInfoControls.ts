import { useCheckedText } from '@/components/forms/useCheckedText';
import { textValidator } from '@/domain/validators/textValidator';

const validateName = textValidator({ required: true, unicodeBMPOnly: true, trim: true, maxLength: 45 });

const faultIn = (what: string) => (name: string) => {
  if (!name.trim()) return `Please enter your ${what}`;
  const validity = validateName(name);
  return validity.type === 'invalid' ? validity.msg : undefined;
};

export const useNameInfoControls = () => {
  const { isValid: hasFirstName, ...firstNameInputProps } = useCheckedText(faultIn('first name'));
  const { isValid: hasLastName, ...lastNameInputProps } = useCheckedText(faultIn('last name'));
  return { firstNameInputProps, lastNameInputProps, isValid: hasFirstName && hasLastName };
};
