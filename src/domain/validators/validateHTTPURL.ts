import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

// Checks the host only up to its first dot: a nested group for every label would be very slow on a long text.
const pattern = /^(?:https?:\/\/)?[\w.-][\w-]*\.[\w.-][\w\-.~:/?#[\]@!$&'()*+,;=]+$/;

export const validateHTTPURL = (value: string) => validIf(pattern.test(value), errorMessage.httpUrl);
