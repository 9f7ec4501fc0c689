import { createContext, type RefObject } from 'react';
import type { FlatList } from 'react-native';
import type { BehaviorSubject } from 'rxjs';
import type { AnyVideoClipsParams } from '@/components/navigation/AnyVideoClipsParams';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

/** Options that the page around the player sets. */
export interface AnyVideoClipsOptions
  extends Pick<AnyVideoClipsParams, 'editable' | 'onUpdated' | 'onDeleted'> {
  /** False stops all playback. */
  active?: boolean;
  /** True if the player is part of another page: it then has a full-screen button instead of a close button. */
  nested?: boolean;
  /** Whether the player is embedded in another website. */
  embedded?: boolean;
}

export interface AnyVideoClipsContextValue extends AnyVideoClipsOptions {
  productStack: boolean;
  listRef: RefObject<FlatList<AnyVideo> | null>;
  initialIndex: number;
  currentIndex$: BehaviorSubject<number>;
  /** Id of the live show that is playing: only one can play at a time. */
  activeLiveStreamId$: BehaviorSubject<string | undefined>;
  /** Size of a page, which is also that of a video. */
  pageSize: { width: number; height: number };
  /** Depends on the player's own width, not on the window's. */
  isMobileLayout: boolean;
}

export const AnyVideoClipsContext = createContext<AnyVideoClipsContextValue | undefined>(undefined);
