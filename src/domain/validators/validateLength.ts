import { valid, validIf } from './ValidationResult';

/** ">" asks for at least `count` characters, "<" for at most `count`. */
export const validateLength = (operator: '>' | '<' | '=', count: number) => (value: string) => {
  switch (operator) {
    case '>':
      return validIf(value.length >= count, `Should more than ${count} characters`);
    case '<':
      return validIf(value.length <= count, `Should less than ${count} characters`);
    case '=':
      return validIf(value.length === count, `Should input ${count} characters`);
    default:
      return valid;
  }
};
