import type { Validator } from './ValidationResult';

export const deferredValidSymbol = Symbol('deferredValid');

/** A rule that is chosen anew from the form's values at each validation. */
export type DeferredValidator<Value = unknown, Values = unknown> = {
  [deferredValidSymbol]: (values: Values) => Validator<Value, Values>;
};

export const deferredValid = <Value, Values>(
  build: (values: Values) => Validator<Value, Values>,
): DeferredValidator<Value, Values> => ({ [deferredValidSymbol]: build });
