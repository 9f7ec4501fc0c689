import type { ReactNode } from 'react';
import type { ButtonProps } from '@/components/buttons/Button';

export interface ConfirmationPageParams {
  title: string;
  content: ReactNode;
  onConfirm: () => void;
  /** After the cross, and after a press beside the card. */
  onDismiss?: () => void;
  /** Under "Confirm"; "Cancel" alone where none are given. */
  extraButtons?: ButtonProps[];
}
