import { useForm } from '@/components/forms/useForm';
import { validateCVV } from '@/domain/validators/validateCVV';
import { validateExpDate } from '@/domain/validators/validateExpDate';
import { validateLength } from '@/domain/validators/validateLength';

export interface CardValues {
  name: string;
  /** The card number, in groups of four digits. */
  card: string;
  /** "MM/YY" */
  exp: string;
  cvv: string;
}

export const usePaymentDetailForm = () =>
  useForm<CardValues>({
    name: { defaultValue: '' },
    card: { defaultValue: '', valid: validateLength('>', 9) },
    exp: { defaultValue: '', valid: validateExpDate },
    cvv: { defaultValue: '', valid: validateCVV },
  });
