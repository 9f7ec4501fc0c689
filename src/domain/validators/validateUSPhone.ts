import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

const pattern = /^(?:\+1)?[-.]?\(?\d{3}\)?[-. ]?\d{3}[-. ]?\d{4}$/;

export const validateUSPhone = (value: string) => validIf(pattern.test(value), errorMessage.phone);
