import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

/** The selector knows items only through these functions, and compares them by identity. */
export interface PillsSelectorParams<Item = unknown> {
  title: string;
  allOptions: Item[];
  selected: Item[];
  onChange: (selected: Item[]) => void;
  pillTitle: (item: Item) => string;
  pillImage?: (item: Item) => string | undefined;
  /** Unlimited if missing. */
  maxItems?: number;
  pillDisabled?: (item: Item) => boolean;
  onPageViewed?: (events: AnalyticEvents) => void;
}
