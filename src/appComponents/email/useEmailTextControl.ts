import { useCheckedText } from '@/components/forms/useCheckedText';
import { errorMessage } from '@/domain/validators/errorMessage';
import { useDebouncedValue } from '@/services/observables/useDebouncedValue';
import { correctEmailAddress } from './correctEmailAddress';
import { isValidEmailAddress } from './isValidEmailAddress';

/** An address is wrong until its last letter: whoever is still typing is left alone. */
const PATIENCE = 800;

const findFault = (email: string) =>
  isValidEmailAddress(email.trim())
    ? undefined
    : email.trim()
      ? errorMessage.email
      : 'Please enter your email';

export const useEmailTextControl = ({ enableSuggestion }: { enableSuggestion: boolean }) => {
  const { value: email, ...control } = useCheckedText(findFault, { patience: PATIENCE });
  const [settled] = useDebouncedValue({ input: email, initialValue: '', duration: PATIENCE / 2 });
  const full = enableSuggestion && settled === email ? correctEmailAddress(email) : undefined;
  return { email, ...control, suggestion: full === undefined ? undefined : { full } };
};
