import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

export interface AnyVideoActionsProps {
  video: AnyVideo;
  /** The owner may edit and delete the video here. */
  editable?: boolean;
  /** The player is part of a web page of its own. */
  embedded?: boolean;
  /** The player is part of another page of the app. */
  nested?: boolean;
  /** It is the player's current video. */
  active?: boolean;
  onUpdated?: (video: AnyVideo) => void;
  onDeleted?: (video: AnyVideo) => void;
}
