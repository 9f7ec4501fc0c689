import { useState } from 'react';

/** A phone number as a `PhoneNumberInput` takes it. Of numbers outside the US only the phone company knows more. */
export const usePhoneNumber = (initial = '') => {
  const [prefix, setPrefix] = useState('+1');
  const [phone, setPhone] = useState(initial);
  const digits = phone.replaceAll('-', '');
  return {
    inputs: {
      prefix: { value: prefix, onChange: setPrefix },
      phone: { value: phone, onChange: setPhone },
    },
    number: prefix + digits,
    isValid: prefix === '+1' ? digits.length === 10 : prefix.length > 1 && digits.length > 0,
  };
};
