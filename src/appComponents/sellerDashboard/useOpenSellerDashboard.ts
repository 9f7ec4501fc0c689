import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { openWhenKnown } from '@/services/linking/openWhenKnown';
import { useFetchSellerDashboardOneTimeLoginCode } from './useFetchSellerDashboardOneTimeLoginCode';

interface DashboardVisit {
  /** Where in the app the link was pressed, for analytics. */
  from: string;
  pagePath?: string;
}

/** Returns a function that opens the seller dashboard outside the app, already signed in. */
export const useOpenSellerDashboard = () => {
  const fetchAddress = useFetchSellerDashboardOneTimeLoginCode();
  return usePersistFn(({ from, pagePath }: DashboardVisit) => {
    AnalyticEvents.default.openSellerDashboardPressed({ from });
    openWhenKnown(fetchAddress({ pagePath })).catch(onErrorAlert);
  });
};
