import { type Dispatch, type SetStateAction, useMemo, useState } from 'react';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import { invalid } from '@/domain/validators/ValidationResult';
import { type FieldRule, type FormResults, validateField } from '@/domain/validators/validateForm';
import { useStableRef } from '@/services/observables/useStableRef';

export type FormDeclarations<Values> = {
  [Name in keyof Values]-?: {
    defaultValue?: Values[Name];
    /** A field without a rule must be filled in. */
    valid?: FieldRule<Values[Name], Values>;
  };
};

type Setters<Values, Value> = { [Name in keyof Values]-?: (value: Value) => void };

export type Form<Values> = {
  value: Values;
  /** `isPrefill` is for values that a control fills in automatically: the field then doesn't count as touched. */
  update: { [Name in keyof Values]-?: (value: Values[Name], isPrefill?: boolean) => void };
  updateAll: Dispatch<SetStateAction<Values>>;
  valid: FormResults<Values>;
  allValid: boolean;
  /**
   * Sets an error that a remote check has found. The field is invalid until the error is cleared, for example with
   * null.
   */
  error: Setters<Values, string | null | undefined>;
  customErrors: { [Name in keyof Values]?: string };
  loading: Setters<Values, boolean>;
  loadingState: { [Name in keyof Values]?: boolean };
  /** The fields that the user has changed: `updateAll` doesn't count. */
  touched: { [Name in keyof Values]?: boolean };
};

type FormState<Values> = Pick<Form<Values>, 'value' | 'customErrors' | 'loadingState' | 'touched'>;

type FormOptions = { resetCustomErrorOnChange?: boolean };

const mapFields = <Result extends object>(
  fields: { [Name in keyof Result]: unknown },
  make: (name: keyof Result) => unknown,
) => {
  const names = Object.keys(fields) as (keyof Result)[];
  return Object.fromEntries(names.map((name) => [name, make(name)])) as Result;
};

const isUpdater = <T>(next: SetStateAction<T>): next is (current: T) => T => typeof next === 'function';

const formSetters = <Values>(
  fields: FormDeclarations<Values>,
  setState: Dispatch<SetStateAction<FormState<Values>>>,
  { resetCustomErrorOnChange }: FormOptions,
): Pick<Form<Values>, 'update' | 'updateAll' | 'error' | 'loading'> => ({
  update: mapFields<Form<Values>['update']>(
    fields,
    (name) => (value: Values[keyof Values], isPrefill?: boolean) =>
      setState((state) =>
        Object.is(state.value[name], value)
          ? state
          : {
              ...state,
              value: { ...state.value, [name]: value },
              touched: isPrefill === true ? state.touched : { ...state.touched, [name]: true },
              customErrors: resetCustomErrorOnChange
                ? { ...state.customErrors, [name]: undefined }
                : state.customErrors,
            },
      ),
  ),
  updateAll: (next) =>
    setState((state) => {
      const value = isUpdater(next) ? next(state.value) : next;
      return isShallowEqual(state.value, value) ? state : { ...state, value };
    }),
  error: mapFields<Form<Values>['error']>(
    fields,
    (name) => (msg?: string | null) =>
      setState((state) => ({ ...state, customErrors: { ...state.customErrors, [name]: msg ?? undefined } })),
  ),
  loading: mapFields<Form<Values>['loading']>(
    fields,
    (name) => (isLoading: boolean) =>
      setState((state) => ({ ...state, loadingState: { ...state.loadingState, [name]: isLoading } })),
  ),
});

/** The state of one data-entry screen. Fields, defaults and rules are those of the first render. */
export const useForm = <Values extends object>(
  declarations: FormDeclarations<Values>,
  options: FormOptions = {},
): Form<Values> => {
  const fields = useStableRef(() => declarations);
  const [state, setState] = useState<FormState<Values>>(() => ({
    value: mapFields<Values>(fields, (name) => fields[name].defaultValue),
    customErrors: {},
    loadingState: {},
    touched: {},
  }));
  const setters = useStableRef(() => formSetters(fields, setState, options));
  return useMemo(() => {
    const { value, customErrors } = state;
    const valid = mapFields<FormResults<Values>>(fields, (name) => {
      const customError = customErrors[name];
      return customError === undefined
        ? validateField(fields[name].valid, value[name], value)
        : invalid(customError);
    });
    const allValid = Object.keys(fields).every((name) => valid[name as keyof Values].type === 'valid');
    return { ...state, ...setters, valid, allValid };
  }, [state, fields, setters]);
};
