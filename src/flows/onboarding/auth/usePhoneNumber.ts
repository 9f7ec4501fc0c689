import { useState } from 'react';
import { isPhoneNumberValid } from '@/components/forms/isPhoneNumberValid';

/** A phone number as a `PhoneNumberInput` takes it. */
export const usePhoneNumber = (initial = '') => {
  const [prefix, setPrefix] = useState('+1');
  const [phone, setPhone] = useState(initial);
  return {
    inputs: {
      prefix: { value: prefix, onChange: setPrefix },
      phone: { value: phone, onChange: setPhone },
    },
    number: prefix + phone.replaceAll('-', ''),
    isValid: isPhoneNumberValid(prefix, phone),
  };
};
