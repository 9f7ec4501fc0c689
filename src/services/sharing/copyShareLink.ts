import { showAlert } from '@/services/errors/showAlert';
import { copyText } from './copyText';
import type { ShareResult } from './ShareResult';

/** Nobody has to answer the notice before the app goes on. */
export const copyShareLink = async (link: string | Promise<string>): Promise<ShareResult> => {
  await copyText(link);
  void showAlert('Link copied', 'The sharable link has been added to your clipboard.');
  return { success: true };
};
