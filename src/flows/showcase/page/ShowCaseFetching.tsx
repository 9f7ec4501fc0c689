import type { ReactNode } from 'react';
import { showCaseRow$ } from '@/appComponents/commonActions/showCaseRow$';
import { fromUrlCode$ } from '@/appComponents/currentShow/fromUrlCode$';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useObservable } from '@/services/observables/useObservable';
import { FailedShow } from './FailedShow';

interface ShowCaseFetchingProps {
  urlCode: string;
  reelOnly?: boolean;
  children: (show: CurrentShow) => ReactNode;
}

/** Subscribes to the show for a URL code, starting with the copy that the row has, if any. */
export const ShowCaseFetching = ({ urlCode, reelOnly = false, children }: ShowCaseFetchingProps) => {
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const code = reelOnly ? SpecialUrlCode.urlCodeWithReelOnly(urlCode) : urlCode;
  const loaded = reelOnly ? undefined : showCaseRow$.value.find((show) => showInfo(show).urlCode === urlCode);
  const show = useObservable<CurrentShow, CurrentShow | undefined>(
    fromUrlCode$(code),
    `query-code-current-show-${code}`,
    loaded,
  );
  return showInfo(show).exists ? (
    children(show)
  ) : (
    <FailedShow error="This show does not exist" resetError={goBack} />
  );
};
