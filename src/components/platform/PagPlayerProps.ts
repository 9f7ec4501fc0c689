import type { ReactNode } from 'react';

export interface PagPlayerProps {
  /** URL of a PAG animation file. */
  url: string;
  size: number;
  repeatCount: number;
  /** Shown until the first frame is drawn, or for good if the file can't be played. */
  fallback: ReactNode;
}
