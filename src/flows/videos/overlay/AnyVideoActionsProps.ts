import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

export interface AnyVideoActionsProps {
  video: AnyVideo;
  /** Whether the owner can edit and delete the video here. */
  editable?: boolean;
  /** Whether the player is embedded in another website. */
  embedded?: boolean;
  /** Whether the player is part of another page, instead of a page of its own. */
  nested?: boolean;
  /** Whether `video` is the player's current one. */
  active?: boolean;
  onUpdated?: (video: AnyVideo) => void;
  onDeleted?: (video: AnyVideo) => void;
}
