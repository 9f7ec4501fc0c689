import { Platform, Share } from 'react-native';
import { CancelError } from '@/services/errors/CancelError';
import type { ShareResult } from './ShareResult';

export interface SharedLink {
  url: string;
  title?: string;
  /** Goes with the link. */
  content?: string;
  /** Rejects when the user closes the sheet. */
  failOnCancel?: boolean;
}

/** The phone's own sheet, with every app that takes a link. */
export const share = async ({
  url,
  title,
  content,
  failOnCancel = true,
}: SharedLink): Promise<ShareResult> => {
  const text = content ?? title;
  // Android's sheet knows no address beside the text.
  const shared =
    Platform.OS === 'ios'
      ? { url, message: text }
      : { title, message: [text, url].filter(Boolean).join(' ') };
  const { action } = await Share.share(shared, { subject: title, dialogTitle: title });
  const success = action !== Share.dismissedAction;
  if (!success && failOnCancel) throw new CancelError();
  return { success };
};
