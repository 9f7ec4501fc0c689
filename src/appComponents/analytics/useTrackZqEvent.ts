import { useNavigationRef } from '@/components/navigation/NavigationContainerRefProvider';
import { nameOfCurrentRoute } from '@/domain/basics/nameOfCurrentRoute';
import { sendAttribution } from '@/services/analytics/sendAttribution';
import { usePersistFn } from '@/services/async/usePersistFn';
import { pathOfState } from './pathOfState';

/** Returns a function that reports a business event, such as "ORDER_CREATED", along with the current page. */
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
