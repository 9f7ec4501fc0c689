import { combineLatest, first, NEVER, switchMap } from 'rxjs';
import { isPaying, openScreens$ } from '@/appComponents/showSheet/afterPaying';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { usePageScope } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import { unconfirmedRequests } from '@/services/rest/unconfirmedRequests';
import { currentUserId } from '@/services/session/currentUserId';
import { showResultAlert } from './showResultAlert';

/**
 * Opens the result page of a purchase later: once its show is visible, and the buyer isn't paying there or answering an
 * offer. If the purchase was outside a show, or the buyer has left the show since, an alert reports the order instead.
 */
export const useOpenResultLater = () => {
  const { actions, sheetScreens$ } = useShowCaseContext();
  const { isPlaceVisible$: isShowVisible$ } = usePageScope();
  return usePersistFn(
    <Name extends keyof ShowCaseActionParamList>(name: Name, params: ShowCaseActionParamList[Name]) => {
      const buyer = currentUserId();
      // The buyer may have tried again meanwhile, and seen the result of this purchase then.
      const isUnseen = async () =>
        !!buyer && buyer === currentUserId() && (await unconfirmedRequests.hasAny(buyer));
      if (!actions.current) {
        // Only an order is worth an alert: not a tip, nor a new account.
        if (params && 'listing' in params && 'isFromEarlierTry' in params)
          showResultAlert(params, isUnseen).catch(captureException);
        return;
      }
      const page = [name, params, { opensByItself: true }] as Parameters<ShowCaseActionsHandle['present']>;
      combineLatest([isShowVisible$, openScreens$(sheetScreens$)])
        .pipe(
          // Checks again after each change, since another page may open while `isUnseen` is running.
          switchMap(([isVisible, screens]) => (isVisible && !isPaying(screens) ? isUnseen() : NEVER)),
          first(),
        )
        .subscribe({
          next: (isStillUnseen) => isStillUnseen && actions.current?.present(...page),
          error: captureException,
        });
    },
  );
};
