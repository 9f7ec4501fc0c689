import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { AnalyticEvents } from './AnalyticEvents';

/** Reports the view of a tab page each time it comes to the front. */
export const useTabPageViewTracking = (report: (events: AnalyticEvents) => void) => {
  const reportNow = usePersistFn(report);
  useFocusEffect(useCallback(() => reportNow(AnalyticEvents.default), [reportNow]));
};
