import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { catchError, filter, of, skip } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { Button } from '@/components/buttons/Button';
import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import { useRootRoutes } from '@/components/navigation/useRootRoutes';
import { showInfo } from '@/domain/show/showInfo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { captureException } from '@/services/errors/captureException';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { nextShowFinder } from './nextShowFinder';
import { ShowIsOverContext } from './ShowIsOverContext';

const SECONDS = 6;

const useNextShow = () => {
  const { identifier, eventId } = showInfo(useCurrentShow());
  return useLocalObservable(
    () =>
      nextShowFinder(identifier, eventId).pipe(
        catchError((failure) => {
          captureException(failure);
          return of(undefined);
        }),
      ),
    [identifier, eventId],
  );
};

/** A button that opens another live show. After a countdown, that show opens by itself. */
export const AutomaticNextShow = () => {
  const { type: showType } = useCurrentShow();
  const next = useNextShow();
  const linkId = useCurrentShareLinkId();
  const navigation = useKesNavigation();
  const { disableTimer } = use(ShowIsOverContext);
  const [isTimerDisabled] = useBehaviorSubject(disableTimer);
  const { commentText$ } = useShowCaseContext();
  // A viewer who is still writing a comment stays to finish it. Text left over from before the end doesn't count.
  useEffect(() => {
    const writing = commentText$.pipe(skip(1), filter(Boolean)).subscribe(() => disableTimer.next(true));
    return () => writing.unsubscribe();
  }, [commentText$, disableTimer]);
  // The next show replaces the page in front. So count down only while that is this show's page, with this screen in
  // front in its sheet.
  const isRoomInFront = useRootRoutes(() => navigation.isFocused());
  const isInFront = useIsFocused() && isRoomInFront;
  const [secondsLeft, setSecondsLeft] = useState(SECONDS);

  const goToNext = usePersistFn(
    (event: 'showcaseShowOverAutoSwitched' | 'showcaseShowOverManuallySwitched') => {
      if (!next) return;
      navigation.replace('showcase', { urlCode: showInfo(next).urlCode });
      if (showType === 'liveShow') AnalyticEvents.default[event]({ showType, linkId });
    },
  );
  const isCounting = next !== undefined && !isTimerDisabled && isInFront;
  useEffect(() => {
    if (!isCounting) return;
    if (secondsLeft === 0) return goToNext('showcaseShowOverAutoSwitched');
    const second = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(second);
  }, [isCounting, secondsLeft, goToNext]);

  if (!next) return null;
  return (
    <Button
      title={isTimerDisabled ? 'Go to next show' : `Go to next show in 00:0${secondsLeft}`}
      onPress={() => goToNext('showcaseShowOverManuallySwitched')}
    />
  );
};
