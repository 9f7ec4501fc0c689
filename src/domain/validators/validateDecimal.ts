import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

export const validateDecimal =
  (places = 2) =>
  (value: string | number) => {
    const number = Number.parseFloat(String(value));
    return validIf(
      Number.isFinite(number) && Number(number.toFixed(places)) === Number(value),
      errorMessage.decimal,
    );
  };
