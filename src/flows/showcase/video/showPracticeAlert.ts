import { showAlert } from '@/services/errors/showAlert';

/** Resolves when the host dismisses the alert. */
export const showPracticeAlert = (minutes: number) =>
  showAlert(
    'Practice Mode',
    'You are currently in Practice Mode, only people with the link that you shared can tune in.',
    `Tell me ${minutes} minutes later`,
  );
