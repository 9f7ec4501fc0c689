import type { ReactNode } from 'react';

export interface PagPlayerProps {
  /** Of a PAG animation file. */
  url: string;
  size: number;
  repeatCount: number;
  /** Stands in until the first frame is drawn, and for good where the file can't be played. */
  fallback: ReactNode;
}
