import type { SellerApplicationValues } from '@/flows/seller-application/form/sellerApplicationFields';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { useErrorState } from '@/services/observables/useErrorState';

type TextName = {
  [Name in keyof SellerApplicationValues]: string extends SellerApplicationValues[Name] ? Name : never;
}[keyof SellerApplicationValues];

interface TextFieldOptions {
  disallowWhiteSpace?: boolean;
  lowercased?: boolean;
}

/** The state of one text in the application's form, with the props for a `TextField`. */
export const useTextField = (name: TextName, { disallowWhiteSpace, lowercased }: TextFieldOptions = {}) => {
  const { form } = useSellerApplicationContext();
  const value = form.value[name];
  const result = form.valid[name];
  const { errorMsg, ...focus } = useErrorState(value, result.type === 'invalid' ? result.msg : undefined, {
    allowErrorInFocusedState: true,
    allowErrorOnlyIfDirty: true,
    debounceTime: 1000,
  });
  const faulty = errorMsg ? ('invalid' as const) : undefined;
  return {
    ...focus,
    errorMsg,
    value,
    status: result.type === 'valid' ? ('valid' as const) : faulty,
    onChangeText: (typed: string) => {
      const text = disallowWhiteSpace ? typed.replace(/\s/g, '') : typed;
      form.update[name](lowercased ? text.toLowerCase() : text);
    },
  };
};
