import type { ValidationResult } from '@/domain/validators/ValidationResult';
import { type FormRules, validateField } from '@/domain/validators/validateForm';
import { useStableRef } from '@/services/observables/useStableRef';

/** Returns a validator for values outside of `useForm`: whether all fields are valid, and each field's result. */
export const useValidateFormData = <Values extends object>(declarations: FormRules<Values>) =>
  useStableRef(() => (values: Values): [allValid: boolean, results: Map<keyof Values, ValidationResult>] => {
    const names = Object.keys(declarations) as (keyof Values)[];
    const results = new Map(
      names.map((name) => [name, validateField(declarations[name].valid, values[name], values)]),
    );
    return [[...results.values()].every(({ type }) => type === 'valid'), results];
  });
