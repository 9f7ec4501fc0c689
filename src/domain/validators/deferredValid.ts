import type { Validator } from './ValidationResult';

export const deferredValidSymbol = Symbol('deferredValid');

/** A validator that is built at each validation, from the form's current values. */
export type DeferredValidator<Value = unknown, Values = unknown> = {
  [deferredValidSymbol]: (values: Values) => Validator<Value, Values>;
};

export const deferredValid = <Value, Values>(
  build: (values: Values) => Validator<Value, Values>,
): DeferredValidator<Value, Values> => ({ [deferredValidSymbol]: build });
