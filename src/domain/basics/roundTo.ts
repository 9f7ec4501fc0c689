/** The exponent form moves the decimal point without the errors of a multiplication: 1.005 gives 1.01. */
export const roundTo = (value: number, digits = 2) => {
  const [mantissa, exponent = '0'] = String(value).split('e');
  const shifted = Math.round(Number(`${mantissa}e${Number(exponent) + digits}`));
  return Number(`${shifted}e${-digits}`);
};
