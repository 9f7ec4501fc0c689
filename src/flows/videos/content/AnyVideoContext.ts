import { createContext } from 'react';
import type { BehaviorSubject } from 'rxjs';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import type { CurrentShow } from '@/domain/show/CurrentShow';

/** One video of the player, for what stands over it. */
export interface AnyVideoContextValue {
  video: AnyVideo;
  /** The show that the video belongs to, or the store of whom it features. */
  show$: BehaviorSubject<CurrentShow | undefined>;
  loaded$: BehaviorSubject<boolean>;
  /** False once a live show is over. */
  available$: BehaviorSubject<boolean>;
}

export const AnyVideoContext = createContext<AnyVideoContextValue | undefined>(undefined);
