import { openDialog } from '@/services/errors/openDialog';

export interface StreamChoices {
  resume: () => void;
  remove: () => void;
}

export const askToResumeStream = (title: string, { resume, remove }: StreamChoices) =>
  openDialog(title, 'Resume streaming?', [
    { text: 'Resume', style: 'default', onPress: resume },
    { text: 'Delete', style: 'destructive', onPress: remove },
    { text: 'Cancel', style: 'cancel' },
  ]);
