import { useIsFocused } from '@react-navigation/native';
import { Suspense, startTransition, useEffect, useState } from 'react';
import { lazy } from '@/components/navigation/lazy';
import { PageLoading } from '@/components/navigation/PageLoading';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { getInitialState } from '@/services/linking/initialUrlState';
import { loadMainTabs } from './loadMainTabs';

/** In ms. Long enough for a slow phone to open the show, and for the user to bid. */
const HEAD_START = 10_000;

const isShowOpening = () => getInitialState()?.routes.at(-1)?.name === 'showcase';

const MainTabs = lazy(loadMainTabs);

/**
 * The main tabs. If the browser was opened with a show's URL, they wait for `HEAD_START`, or until the user returns
 * from the show: on slow phones, rendering them first would delay the show by two seconds.
 */
export const MainTabsWhenNeeded = () => {
  const isFocused = useIsFocused();
  const [isWaiting, setWaiting] = useState(isShowOpening);
  const areNeeded = !isWaiting || (isFocused && !isShowOpening());
  useEffect(() => {
    if (!isWaiting) return;
    if (areNeeded) return setWaiting(false);
    const render = async () => {
      // Load the code before rendering: after a failure, the tabs then load again when the user returns, instead of
      // showing an error.
      await loadMainTabs();
      // A transition renders in small steps, between which the show still reacts to presses.
      startTransition(() => setWaiting(false));
    };
    const waiting = setTimeout(() => render().catch(onErrorIgnore), HEAD_START);
    return () => clearTimeout(waiting);
  }, [isWaiting, areNeeded]);
  return <Suspense fallback={<PageLoading />}>{areNeeded ? <MainTabs /> : <PageLoading />}</Suspense>;
};
