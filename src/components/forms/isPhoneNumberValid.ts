/** Whether the number fits its calling code, such as "+1". Of numbers outside the US only the phone company knows more. */
export const isPhoneNumberValid = (countryCode: string, number: string) => {
  // It still has a calling code of its own, so that is another one.
  if (number.startsWith('+')) return false;
  const digits = number.replace(/\D/g, '').length;
  return countryCode === '+1' ? digits === 10 : countryCode.length > 1 && digits > 0;
};
