import type { Form } from './useForm';

type FieldProps<Value> = {
  value: Value;
  onChangeText: (value: Value) => void;
  errorMsg: string | undefined;
};

/**
 * Binds an `Input` to a field. The message of a broken rule is hidden until the user changes the field, or until
 * `interacted` is true.
 */
export const renderControlFormField =
  <Values>(form: Form<Values>, interacted = false) =>
  <Name extends keyof Values>(name: Name): FieldProps<Values[Name]> => {
    const result = form.valid[name];
    const isShown = interacted || form.touched[name] || form.customErrors[name] !== undefined;
    return {
      value: form.value[name],
      onChangeText: form.update[name],
      errorMsg: isShown && result.type === 'invalid' ? result.msg : undefined,
    };
  };
