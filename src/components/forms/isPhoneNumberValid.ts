/** Whether the number may be complete: 10 digits with the calling code "+1", at least one digit with any other. */
export const isPhoneNumberValid = (countryCode: string, number: string) => {
  // The number includes a calling code of its own, which differs from `countryCode`.
  if (number.startsWith('+')) return false;
  const digits = number.replace(/\D/g, '').length;
  return countryCode === '+1' ? digits === 10 : countryCode.length > 1 && digits > 0;
};
