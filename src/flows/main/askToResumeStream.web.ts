import { openDialog } from '@/services/errors/openDialog';
import type { StreamChoices } from './askToResumeStream';

export const askToResumeStream = (title: string, { resume }: StreamChoices) =>
  openDialog(`You are currently streaming "${title}". Would you like to go to it?`, undefined, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'OK', onPress: resume },
  ]);
