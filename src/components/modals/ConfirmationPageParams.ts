import type { ReactNode } from 'react';
import type { ButtonProps } from '@/components/buttons/Button';

export interface ConfirmationPageParams {
  title: string;
  content: ReactNode;
  onConfirm: () => void;
  /** Called after the page has closed, unless a button with an action closed it. */
  onDismiss?: () => void;
  /** The buttons below "Confirm". By default only "Cancel". */
  extraButtons?: ButtonProps[];
}
