import { showAlert } from '@/services/errors/showAlert';
import { copyText } from './copyText';
import type { ShareResult } from './ShareResult';

/** Copies a link and shows a notice, without waiting until the user dismisses it. */
export const copyShareLink = async (link: string | Promise<string>): Promise<ShareResult> => {
  await copyText(link);
  void showAlert('Link copied', 'The sharable link has been added to your clipboard.');
  return { success: true };
};
