import { filter, of, switchMap } from 'rxjs';
import { afterPaying } from '@/appComponents/showSheet/afterPaying';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import { openTries } from '@/services/rest/openTries';
import { currentUserId } from '@/services/session/currentUserId';

/** Opens the page about a purchase over its show once the buyer neither pays nor answers there any more. */
export const useTellLater = () => {
  const { actions, sheetScreens$ } = useShowCaseContext();
  return usePersistFn(
    <Name extends keyof ShowCaseActionParamList>(name: Name, params: ShowCaseActionParamList[Name]) => {
      const buyer = currentUserId();
      // The buyer may have tried again, and read of this purchase after that.
      const isNews = async () => !!buyer && buyer === currentUserId() && (await openTries.hasAny(buyer));
      const page = [name, params, { opensByItself: true }] as Parameters<ShowCaseActionsHandle['present']>;
      of(page)
        .pipe(
          afterPaying(sheetScreens$),
          switchMap(async (news) => ((await isNews()) ? news : undefined)),
          filter((news) => news !== undefined),
          // Another page may have opened while that was found out.
          afterPaying(sheetScreens$),
        )
        .subscribe({ next: (news) => actions.current?.present(...news), error: captureException });
    },
  );
};
