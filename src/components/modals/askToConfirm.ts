import { type AlertButton, openDialog } from '@/services/errors/openDialog';

export interface Question {
  title?: string;
  message?: string;
  confirm: Pick<AlertButton, 'text' | 'style'>;
  cancel: Pick<AlertButton, 'text' | 'style'>;
}

/** Resolves to true if the user confirms, and to false otherwise. */
export const askToConfirm = ({ title = '', message, confirm, cancel }: Question) =>
  new Promise<boolean>((resolve) =>
    openDialog(title, message, [
      { ...confirm, onPress: () => resolve(true) },
      { ...cancel, onPress: () => resolve(false) },
    ]),
  );
