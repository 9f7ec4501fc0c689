import { cloud } from '@/services/cloud';

/** A tax code, and what it stands for. */
export interface TaxCodeInfo {
  taxCode: string;
  description?: string;
  extraDescription?: string;
}

export const kTaxCodePattern = /^(?:[A-Z]\d{7}|[A-Z]{2}\d{6})$/;

export const isValidTaxCodeFormat = (text: string) => kTaxCodePattern.test(text.trim());

export const taxCodeQuery = (code: string) =>
  cloud.firestore().collection<TaxCodeInfo>('taxCodes').where('taxCode', '==', code);
