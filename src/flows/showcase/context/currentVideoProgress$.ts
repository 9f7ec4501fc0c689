import { Subject } from 'rxjs';

export interface VideoProgress {
  /** The playback id of the video that plays. */
  id: string;
  /** From 0 to 1. */
  progress: number;
}

export const currentVideoProgress$ = new Subject<VideoProgress>();
