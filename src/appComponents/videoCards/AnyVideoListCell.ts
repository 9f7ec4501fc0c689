import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

/** A cell that the caller renders, before or after the videos. */
interface FixedCell<Type extends string> {
  type: Type;
  id: string;
  render: (props: { style: StyleProp<ViewStyle> }) => ReactNode;
}
export type AnyVideoPrefixCell = FixedCell<'prefix'>;
export type AnyVideoSuffixCell = FixedCell<'suffix'>;

export type AnyVideoListCell =
  | { type: 'new'; id: '' }
  | AnyVideoPrefixCell
  | { type: 'video'; id: string; video: AnyVideo }
  | AnyVideoSuffixCell;

interface CellOptions {
  withNewButton?: boolean;
  prefixes?: AnyVideoPrefixCell[];
  suffixes?: AnyVideoSuffixCell[];
}

/** Prefixes and suffixes only show together with the cell that adds a video. */
export const anyVideoListCells = (
  videos: AnyVideo[],
  { withNewButton, prefixes = [], suffixes = [] }: CellOptions,
): AnyVideoListCell[] => {
  const cells = videos.map((video) => ({ type: 'video' as const, id: video.id, video }));
  return withNewButton ? [{ type: 'new', id: '' }, ...prefixes, ...cells, ...suffixes] : cells;
};
