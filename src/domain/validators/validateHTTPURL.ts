import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

// Matches the host only up to its first dot: a nested group for every label would take ages on a long text.
const pattern = /^(?:https?:\/\/)?[\w.-][\w-]*\.[\w.-][\w\-.~:/?#[\]@!$&'()*+,;=]+$/;

export const validateHTTPURL = (value: string) => validIf(pattern.test(value), errorMessage.httpUrl);
