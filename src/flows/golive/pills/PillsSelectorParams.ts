import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

/** All that the selector knows of an item comes through these functions. An item is chosen by identity. */
export interface PillsSelectorParams<Item = unknown> {
  title: string;
  allOptions: Item[];
  selected: Item[];
  onChange: (selected: Item[]) => void;
  pillTitle: (item: Item) => string;
  pillImage?: (item: Item) => string | undefined;
  /** Any number without it. */
  maxItems?: number;
  pillDisabled?: (item: Item) => boolean;
  onPageViewed?: (events: AnalyticEvents) => void;
}
