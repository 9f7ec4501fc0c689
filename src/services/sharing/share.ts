import { Platform, Share } from 'react-native';
import { CancelError } from '@/services/errors/CancelError';
import type { ShareResult } from './ShareResult';

export interface SharedLink {
  url: string;
  title?: string;
  /** The text that is sent with the link. */
  content?: string;
  /** Whether `share` rejects when the user closes the sheet. True by default. Browsers always reject, Android never. */
  failOnCancel?: boolean;
}

/** Shares a link in the phone's share sheet. */
export const share = async ({
  url,
  title,
  content,
  failOnCancel = true,
}: SharedLink): Promise<ShareResult> => {
  const text = content ?? title;
  // Android's share sheet has no separate field for the URL.
  const shared =
    Platform.OS === 'ios'
      ? { url, message: text }
      : { title, message: [text, url].filter(Boolean).join(' ') };
  const { action } = await Share.share(shared, { subject: title, dialogTitle: title });
  const success = action !== Share.dismissedAction;
  if (!success && failOnCancel) throw new CancelError();
  return { success };
};
