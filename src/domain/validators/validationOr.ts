import { type ValidationResult, type Validator, valid } from './ValidationResult';

/** Passes what one of the validators passes; the last one, the strictest by custom, gives the message. */
export const validationOr =
  <Value, Values>(validators: Validator<Value, Values>[]): Validator<Value, Values> =>
  (value, values) => {
    let result: ValidationResult = valid;
    for (const validate of validators) {
      result = validate(value, values);
      if (result.type === 'valid') break;
    }
    return result;
  };
