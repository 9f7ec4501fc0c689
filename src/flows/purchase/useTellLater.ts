import { combineLatest, first, NEVER, switchMap } from 'rxjs';
import { isPaying, openScreens$ } from '@/appComponents/showSheet/afterPaying';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { usePageScope } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import { openTries } from '@/services/rest/openTries';
import { currentUserId } from '@/services/session/currentUserId';
import { tellInAlert } from './tellInAlert';

/**
 * Opens the page about a purchase over its show once the buyer sees the show, and neither pays nor answers there any more.
 * Who has bought outside a show, or has left it since, reads of an order in an alert.
 */
export const useTellLater = () => {
  const { actions, sheetScreens$ } = useShowCaseContext();
  const { isPlaceVisible$: isShowVisible$ } = usePageScope();
  return usePersistFn(
    <Name extends keyof ShowCaseActionParamList>(name: Name, params: ShowCaseActionParamList[Name]) => {
      const buyer = currentUserId();
      // The buyer may have tried again, and read of this purchase after that.
      const isNews = async () => !!buyer && buyer === currentUserId() && (await openTries.hasAny(buyer));
      if (!actions.current) {
        // Only an order is worth an alert: not a tip, nor a new account.
        if (params && 'listing' in params && 'isFromEarlierTry' in params)
          tellInAlert(params, isNews).catch(captureException);
        return;
      }
      const page = [name, params, { opensByItself: true }] as Parameters<ShowCaseActionsHandle['present']>;
      combineLatest([isShowVisible$, openScreens$(sheetScreens$)])
        .pipe(
          // Another page may open while that is found out.
          switchMap(([isVisible, screens]) => (isVisible && !isPaying(screens) ? isNews() : NEVER)),
          first(),
        )
        .subscribe({ next: (news) => news && actions.current?.present(...page), error: captureException });
    },
  );
};
