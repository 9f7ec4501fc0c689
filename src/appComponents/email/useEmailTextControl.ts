import { useCheckedText } from '@/components/forms/useCheckedText';
import { errorMessage } from '@/domain/validators/errorMessage';
import { useDebouncedValue } from '@/services/observables/useDebouncedValue';
import { correctEmailAddress } from './correctEmailAddress';
import { isValidEmailAddress } from './isValidEmailAddress';

/** In ms. A half-typed email address is usually invalid, so the error waits until the user pauses. */
const ERROR_DELAY = 800;

const findFault = (email: string) =>
  isValidEmailAddress(email.trim())
    ? undefined
    : email.trim()
      ? errorMessage.email
      : 'Please enter your email';

export const useEmailTextControl = ({ enableSuggestion }: { enableSuggestion: boolean }) => {
  const { value: email, ...control } = useCheckedText(findFault, { delay: ERROR_DELAY });
  const [settled] = useDebouncedValue({ input: email, initialValue: '', duration: ERROR_DELAY / 2 });
  const full = enableSuggestion && settled === email ? correctEmailAddress(email) : undefined;
  return { email, ...control, suggestion: full === undefined ? undefined : { full } };
};
