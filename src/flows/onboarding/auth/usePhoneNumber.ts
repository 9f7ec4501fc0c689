import { useState } from 'react';
import { isPhoneNumberValid } from '@/components/forms/isPhoneNumberValid';

/** State of a phone number, with the props for a `PhoneNumberInput`. */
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
