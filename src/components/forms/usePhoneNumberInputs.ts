import { useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isPhoneNumberValid } from './isPhoneNumberValid';
import { maskPhoneNumber } from './maskPhoneNumber';

/** A calling code and the number after it, as a `PhoneNumberInput` shows them. */
export const usePhoneNumberInputs = ({ initialValue = '' }: { initialValue?: string } = {}) => {
  const [prefix, onPrefixChange] = useState('+1');
  const [given, setPhone] = useState(initialValue);
  const phone = maskPhoneNumber(given, prefix === '+1');
  // An autofilled or pasted number may include its calling code.
  const onPhoneChange = usePersistFn((text: string) =>
    setPhone(text.startsWith(prefix) ? text.slice(prefix.length) : text),
  );
  return {
    prefix,
    phone,
    isValid: isPhoneNumberValid(prefix, phone),
    onPrefixChange,
    onPhoneChange,
  };
};
