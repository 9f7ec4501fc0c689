import { useEffect, useState } from 'react';
import { captureException } from '@/services/errors/captureException';
import { isValidTaxCodeFormat, type TaxCodeInfo, taxCodeQuery } from './taxCodes';

/** Looks up a tax code. Returns undefined until the code is complete and found. */
export const useTaxCode = (text: string | null | undefined) => {
  const code = text?.trim() ?? '';
  const [found, setFound] = useState<TaxCodeInfo>();
  useEffect(() => {
    if (!isValidTaxCodeFormat(code)) return;
    let isCurrent = true;
    taxCodeQuery(code)
      .get()
      .then(({ docs }) => isCurrent && setFound(docs[0]?.data()))
      .catch(captureException);
    return () => {
      isCurrent = false;
    };
  }, [code]);
  return found?.taxCode === code ? found : undefined;
};
