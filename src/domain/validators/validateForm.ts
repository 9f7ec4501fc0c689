import { type DeferredValidator, deferredValidSymbol } from './deferredValid';
import { required } from './required';
import type { ValidationResult, Validator } from './ValidationResult';

export type FieldRule<Value, Values> = Validator<Value, Values> | DeferredValidator<Value, Values>;

/** A field without a rule must be filled in. */
export type FormRules<Values> = { [Name in keyof Values]-?: { valid?: FieldRule<Values[Name], Values> } };

export type FormResults<Values> = { [Name in keyof Values]-?: ValidationResult };

export const validateField = <Value, Values>(
  rule: FieldRule<Value, Values> = required,
  value: Value,
  values: Values,
) => (deferredValidSymbol in rule ? rule[deferredValidSymbol](values) : rule)(value, values);
