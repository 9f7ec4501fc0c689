/*
 * Gives the API's words for video messages domain names, and narrows a message's purpose to review
 * and thank-you.
 */
import { MessagePurpose as WireMessagePurpose } from '@/api/enums/shows';
import type { WordOf } from '@/api/enums/WordOf';

export {
  ReviewEmoji as OrderVideoReviewEmoji,
  ThankYouType as MessageThankYouType,
} from '@/api/enums/shows';

export const MessagePurpose = {
  review: WireMessagePurpose.Review,
  thankYou: WireMessagePurpose.ThankYou,
} as const;
export type MessagePurpose = WordOf<typeof MessagePurpose>;
