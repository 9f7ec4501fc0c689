import type { ReactNode } from 'react';
import type { ButtonProps } from '@/components/buttons/Button';

export interface ConfirmationPageParams {
  title: string;
  content: ReactNode;
  onConfirm: () => void;
  /** Once the page has gone without an answer, by whatever way. */
  onDismiss?: () => void;
  /** Under "Confirm"; "Cancel" alone where none are given. */
  extraButtons?: ButtonProps[];
}
