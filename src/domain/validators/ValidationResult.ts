export type ValidationResult = { type: 'valid' } | { type: 'invalid'; msg: string };

/** Validates a field's value. `values` are all fields of its form. */
export type Validator<Value = unknown, Values = unknown> = (value: Value, values: Values) => ValidationResult;

export const valid: ValidationResult = { type: 'valid' };

export const invalid = (msg: string): ValidationResult => ({ type: 'invalid', msg });

export const validIf = (passes: boolean, msg: string) => (passes ? valid : invalid(msg));
