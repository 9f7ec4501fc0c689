import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { openWhenKnown } from '@/services/linking/openWhenKnown';
import { useFetchSellerDashboardOneTimeLoginCode } from './useFetchSellerDashboardOneTimeLoginCode';

interface DashboardVisit {
  /** The place in the app that leads there. */
  from: string;
  pagePath?: string;
}

/** Opens the seller dashboard outside the app, signed in already. */
export const useOpenSellerDashboard = () => {
  const fetchAddress = useFetchSellerDashboardOneTimeLoginCode();
  return usePersistFn(({ from, pagePath }: DashboardVisit) => {
    AnalyticEvents.default.openSellerDashboardPressed({ from });
    openWhenKnown(fetchAddress({ pagePath })).catch(onErrorAlert);
  });
};
