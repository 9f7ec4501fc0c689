import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

export const validateCVV = (value: string) => validIf(/^\d{3,4}$/.test(value), errorMessage.cvv);
