import type { ReactNode } from 'react';
import type { ButtonProps } from '@/components/buttons/Button';

export interface ConfirmationPageParams {
  title: string;
  content: ReactNode;
  onConfirm: () => void;
  /** Called after the page has closed, unless it was by a button with an action. */
  onDismiss?: () => void;
  /** The buttons below "Confirm". By default only "Cancel". */
  extraButtons?: ButtonProps[];
}
