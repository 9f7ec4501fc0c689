import type { VideoMessageItem } from '@/api/models/records';
import type { Profile } from '@/domain/profile/Profile';
import { cloud, type Timestamp } from '@/services/cloud';

type CopiedField =
  | 'purpose'
  | 'userIdFrom'
  | 'userIdTo'
  | 'videoURL'
  | 'originalVideoURL'
  | 'gifURL'
  | 'thumbnailURL'
  | 'available'
  | 'visibility'
  | 'transcodeStatus'
  | 'orderId'
  | 'order'
  | 'emoji'
  | 'upvoteCount'
  | 'thankYouType'
  | 'sellerId';

/** A review or a thank-you as it is stored, without its id. */
export interface VideoMessageDocument extends Pick<VideoMessageItem, CopiedField> {
  userProfileFrom?: Partial<Profile>;
  userProfileTo?: Partial<Profile>;
  createdAt?: Timestamp;
}

export const videoMessageQuery = (messageId: string) =>
  cloud.firestore().collection<VideoMessageDocument>('messages').doc(messageId);
