import { type DependencyList, useEffect } from 'react';
import { AnalyticEvents } from './AnalyticEvents';

/** Reports the view of a page: once, and again when a dependency changes. */
export const usePageViewTracking = (
  report: (events: AnalyticEvents) => void,
  dependencies: DependencyList = [],
) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides what counts as a new view
  useEffect(() => report(AnalyticEvents.default), dependencies);
};
