import { useEffect, useState } from 'react';
import type { ValidationResult } from '@/domain/validators/ValidationResult';
import { useTaxCode } from './useTaxCode';
import { useTaxCodeFormValidator } from './useTaxCodeFormValidator';

interface TaxCodeFieldOptions {
  required?: boolean;
  /** Used while the field is empty. */
  defaultTaxCode?: string;
}

/** How long after the last change the code is checked, in ms. */
const PAUSE = 250;

export const useTaxCodeFormField = (
  code: string | null | undefined,
  { required, defaultTaxCode }: TaxCodeFieldOptions = {},
) => {
  const validate = useTaxCodeFormValidator({ required });
  const text = code || defaultTaxCode || '';
  const [checked, setChecked] = useState<{ text: string; result: ValidationResult }>();
  useEffect(() => {
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const result = await validate(text);
      if (isCurrent) setChecked({ text, result });
    }, PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text, validate]);
  return {
    info: useTaxCode(text),
    /** From the last finished check, which may be for an earlier text. */
    errorMsg: checked?.result.type === 'invalid' ? checked.result.msg : undefined,
    isValid: checked?.text === text ? checked.result.type === 'valid' : !text && !required,
  };
};
