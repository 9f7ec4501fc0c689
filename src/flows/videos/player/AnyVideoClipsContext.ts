import { createContext, type RefObject } from 'react';
import type { FlatList } from 'react-native';
import type { BehaviorSubject } from 'rxjs';
import type { AnyVideoClipsParams } from '@/components/navigation/AnyVideoClipsParams';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

/** What the page that holds the player decides. */
export interface AnyVideoClipsOptions
  extends Pick<AnyVideoClipsParams, 'editable' | 'onUpdated' | 'onDeleted'> {
  /** False stops all playback. */
  active?: boolean;
  /** Part of another page: it offers the whole screen instead of a way out. */
  nested?: boolean;
  /** Stands in a foreign web page. */
  embedded?: boolean;
}

export interface AnyVideoClipsContextValue extends AnyVideoClipsOptions {
  productStack: boolean;
  listRef: RefObject<FlatList<AnyVideo> | null>;
  initialIndex: number;
  currentIndex$: BehaviorSubject<number>;
  /** The one live show that may show its picture. */
  activeLiveStreamId$: BehaviorSubject<string | undefined>;
  /** One video fills a page. */
  pageSize: { width: number; height: number };
  /** By the room that the player has, whatever the window's. */
  isMobileLayout: boolean;
}

export const AnyVideoClipsContext = createContext<AnyVideoClipsContextValue | undefined>(undefined);
