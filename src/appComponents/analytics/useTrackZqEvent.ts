import { useNavigationRef } from '@/components/navigation/NavigationContainerRefProvider';
import { nameOfCurrentRoute } from '@/domain/basics/nameOfCurrentRoute';
import { sendAttribution } from '@/services/analytics/sendAttribution';
import { usePersistFn } from '@/services/async/usePersistFn';
import { pathOfState } from './pathOfState';

/** Reports a business event, as "ORDER_CREATED", on the page that is open. */
export const useTrackZqEvent = () => {
  const navigation = useNavigationRef();
  return usePersistFn((type: string, context?: object, content?: string) => {
    const state = navigation.getRootState();
    sendAttribution({
      type,
      context,
      content,
      route: nameOfCurrentRoute('', state),
      path: pathOfState(state),
    });
  });
};
