import { useCallback } from 'react';
import { invalid, type ValidationResult, valid, validIf } from '@/domain/validators/ValidationResult';
import { captureException } from '@/services/errors/captureException';
import { isValidTaxCodeFormat, taxCodeQuery } from './taxCodes';

interface TaxCodeRules {
  required?: boolean;
}

export const useTaxCodeFormValidator = ({ required = false }: TaxCodeRules = {}) =>
  useCallback(
    async (text: string): Promise<ValidationResult> => {
      const code = text.trim();
      if (!code) return required ? invalid('Tax code is required') : valid;
      if (!isValidTaxCodeFormat(code))
        return invalid('Invalid tax code format, should be in format such as PC030500');
      try {
        const { docs } = await taxCodeQuery(code).get();
        return validIf(docs.length > 0, `Tax code ${code} does not exist`);
      } catch (failure) {
        captureException(failure);
        const reason = failure instanceof Error ? failure.message : String(failure);
        return invalid(
          `An error occurred while verifying the tax code for you, please try again later. (error: ${reason})`,
        );
      }
    },
    [required],
  );
