import { type ReactNode, Suspense, useMemo, useState } from 'react';
import { showCaseRow$ } from '@/appComponents/commonActions/showCaseRow$';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useShowcaseRoute } from '@/flows/showcase/context/useShowcaseRoute';
import { SwipeArea } from '@/flows/showcase/room/SwipeArea';
import { isWeb } from '@/services/environment';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { CenterLoading } from './CenterLoading';
import { FailedShow } from './FailedShow';
import { ShowCaseFetching } from './ShowCaseFetching';
import { ShowCaseRowGestureContainer } from './ShowCaseRowGestureContainer';
import { ShowCaseRowItemGestureContainer } from './ShowCaseRowItemGestureContainer';
import { ShowInPassing } from './ShowInPassing';

/** The phone app keeps the previous and next show mounted. Browsers show only their pictures while the row moves. */
const READY_DISTANCE = isWeb ? 0 : 1;

interface ShowCaseMultipleShowsProps {
  initialUrlCode: string;
  reelOnly?: boolean;
  onSwitch?: (index: number, count: number) => void;
  /** Renders one show. `isCurrent` is false for the shows before and after the one in view. */
  children: (show: CurrentShow, isCurrent: boolean) => ReactNode;
}

/** All shows of the row from which the page was opened, or only the page's own show. */
export const ShowCaseMultipleShows = ({
  initialUrlCode,
  reelOnly,
  onSwitch,
  children,
}: ShowCaseMultipleShowsProps) => {
  const navigation = useRootNavigation();
  const [row] = useBehaviorSubject(showCaseRow$);
  const [currentCode, setCurrentCode] = useState(initialUrlCode);
  // If a link leads to this page again after the user has swiped on, return to the page's first show.
  const { params } = useShowcaseRoute();
  const [handledParams, setHandledParams] = useState(params);
  if (handledParams !== params) {
    setHandledParams(params);
    setCurrentCode(initialUrlCode);
  }
  const codes = useMemo(() => {
    const rowCodes = row.map((show) => showInfo(show).urlCode);
    return rowCodes.includes(currentCode) ? rowCodes : [currentCode];
  }, [row, currentCode]);
  const currentIndex = codes.indexOf(currentCode);
  const [initialIndex] = useState(currentIndex);

  const switchTo = (index: number) => {
    const code = codes[index];
    if (code === undefined) return;
    setCurrentCode(code);
    onSwitch?.(index, codes.length);
  };
  const leave = () => (navigation.canGoBack() ? navigation.pop() : navigation.replace('home'));

  const items = codes.map((code, index) => {
    const distance = Math.abs(index - currentIndex);
    if (distance > 1) return null;
    const picture = row[index];
    return (
      <ShowCaseRowItemGestureContainer
        key={codes.indexOf(code) === index ? code : index + code}
        index={index}
      >
        {distance > READY_DISTANCE ? (
          picture && <ShowInPassing show={picture} />
        ) : (
          <Suspense
            fallback={
              <SwipeArea style={{ flex: 1 }}>
                <CenterLoading msg="Loading..." />
              </SwipeArea>
            }
          >
            <ErrorBoundary fallback={FailedShow}>
              <ShowCaseFetching urlCode={code} reelOnly={reelOnly}>
                {(show) => children(show, distance === 0)}
              </ShowCaseFetching>
            </ErrorBoundary>
          </Suspense>
        )}
      </ShowCaseRowItemGestureContainer>
    );
  });
  return (
    <ShowCaseRowGestureContainer
      initialIndex={initialIndex}
      currentIndex={currentIndex}
      totalCount={codes.length}
      onSwitch={switchTo}
      onDismiss={leave}
    >
      {items}
    </ShowCaseRowGestureContainer>
  );
};
