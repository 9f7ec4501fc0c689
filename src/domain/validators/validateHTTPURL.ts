import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

// A host is named up to its first dot only: nested groups for each label would take ages on a long text.
const pattern = /^(?:https?:\/\/)?[\w.-][\w-]*\.[\w.-][\w\-.~:/?#[\]@!$&'()*+,;=]+$/;

export const validateHTTPURL = (value: string) => validIf(pattern.test(value), errorMessage.httpUrl);
