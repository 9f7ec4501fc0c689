import { type ValidationResult, type Validator, valid } from './ValidationResult';

/** Passes if any validator does. Otherwise the message is the last one's: by convention, the strictest comes last. */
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
