/** Whether the number can be complete for its calling code, such as "+1". Only US numbers have a known length. */
export const isPhoneNumberValid = (countryCode: string, number: string) => {
  // The number includes a calling code of its own, which differs from `countryCode`.
  if (number.startsWith('+')) return false;
  const digits = number.replace(/\D/g, '').length;
  return countryCode === '+1' ? digits === 10 : countryCode.length > 1 && digits > 0;
};
