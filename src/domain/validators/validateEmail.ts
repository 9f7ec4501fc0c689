import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

const atom = String.raw`[^<>()[\]\\.,;:@"\s]+`;
const local = String.raw`${atom}(?:\.${atom})*|".+"`;
const domain = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;
const pattern = new RegExp(`^(?:${local})@(?:${domain})$`);

export const validateEmail = (value: string) => validIf(pattern.test(value), errorMessage.email);
