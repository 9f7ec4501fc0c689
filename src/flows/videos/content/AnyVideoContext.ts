import { createContext } from 'react';
import type { BehaviorSubject } from 'rxjs';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import type { CurrentShow } from '@/domain/show/CurrentShow';

/** The state of one video in the player, shared with its overlay. */
export interface AnyVideoContextValue {
  video: AnyVideo;
  /** The show that the video belongs to, or the store of the person in it. */
  show$: BehaviorSubject<CurrentShow | undefined>;
  loaded$: BehaviorSubject<boolean>;
  /** False once a live show is over. */
  available$: BehaviorSubject<boolean>;
}

export const AnyVideoContext = createContext<AnyVideoContextValue | undefined>(undefined);
