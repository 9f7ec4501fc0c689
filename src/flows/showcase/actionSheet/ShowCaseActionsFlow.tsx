import { StackActions, useNavigationContainerRef } from '@react-navigation/native';
import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { defer, retry, Subject, takeUntil } from 'rxjs';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import { MobileBottomPanel } from '@/components/sheets/MobileBottomPanel';
import { OnBottomSheetDismiss } from '@/components/sheets/OnBottomSheetDismiss';
import { SnapBottomSheet, type SnapBottomSheetHandle } from '@/components/sheets/SnapBottomSheet';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';
import { ActionsSidePanel, SidePanelGuard } from './ActionsSidePanel';
import { ShowCaseNavigator } from './ShowCaseNavigator';
import { screensOf } from './screensOf';
import { WatchSheetClosing } from './WatchSheetClosing';

interface ShowCaseActionsFlowProps {
  onPresent?: () => void;
  onDismiss?: (result: unknown) => void;
  onScreensChange?: (screens: SheetScreens) => void;
  ref?: Ref<ShowCaseActionsHandle>;
}
interface Opening {
  screen: keyof ShowCaseActionParamList;
  params?: object;
  defaultSnapIndex?: number;
  snapPoints?: readonly number[];
  opensByItself?: boolean;
}

/** The show's action sheet: over its lower part on phone layouts, beside it on wide layouts. */
export const ShowCaseActionsFlow = memo((props: ShowCaseActionsFlowProps) => {
  const { onPresent, onDismiss, onScreensChange, ref } = props;
  const isMobile = useIsMobileLayout();
  const isWideDesktop = useIsWideDesktopLayout();
  const [opening, setOpening] = useState<Opening>();
  /** Counts the pages that open by themselves and the tasks that end. Each starts a guard against stray presses. */
  const [surprises, setSurprises] = useState(0);
  const container = useNavigationContainerRef<ShowCaseActionParamList>();
  const sheet = useRef<SnapBottomSheetHandle>(null);
  const pendingResult = useRef<unknown>(undefined);
  /** `opening`, but up to date immediately: a second screen may be requested before the first is rendered. */
  const opened = useRef<Opening>(undefined);
  const isClosing = useRef(false);
  const isOpenedByUser = useRef(false);
  const closed$ = useStableRef(() => new Subject<void>());
  useEffect(() => () => closed$.next(), [closed$]);
  useEffect(() => {
    if (!opening) onScreensChange?.([]);
  }, [opening, onScreensChange]);

  const push = ({ screen, params }: Opening) =>
    defer(async () => {
      if (!container.isReady()) throw new Error('retry failed for waiting on navigator ready');
      container.dispatch(StackActions.push(screen, params));
    })
      .pipe(retry({ count: 5, delay: 500 }), takeUntil(closed$))
      // biome-ignore lint/suspicious/noConsole: the requested screen could not be opened
      .subscribe({ error: ({ message }: Error) => console.warn(message) });

  const close = usePersistFn(() => {
    closed$.next();
    opened.current = undefined;
    setOpening(undefined);
    const result = pendingResult.current;
    pendingResult.current = undefined;
    onDismiss?.(result);
  });
  const slideDown = usePersistFn(() => sheet.current?.snapTo(0));

  /** Reports the new screens immediately: pages that wait until the sheet is free would otherwise open too. */
  const present = usePersistFn((request: Opening) => {
    isOpenedByUser.current = !request.opensByItself;
    if (request.opensByItself) setSurprises((count) => count + 1);
    if (isClosing.current) {
      // The closing sheet slides up again, with only the new screen in it.
      container.resetRoot({ routes: [{ name: request.screen, params: request.params }] });
      sheet.current?.snapTo(1);
      onScreensChange?.([request.screen]);
    } else if (opened.current) {
      push(request);
      const { screen } = opened.current;
      onScreensChange?.(container.isReady() ? screensOf(container) : [screen, request.screen]);
    } else {
      opened.current = request;
      setOpening(request);
      onScreensChange?.([request.screen]);
      onPresent?.();
    }
  });
  const finish = usePersistFn((result?: unknown, { onlyInFront } = { onlyInFront: false }) => {
    pendingResult.current = result;
    setSurprises((count) => count + 1);
    const hasMore = container.current?.canGoBack();
    if (onlyInFront && hasMore) container.dispatch(StackActions.pop());
    else if (isWideDesktop && hasMore) container.dispatch(StackActions.popToTop());
    else if (isMobile && sheet.current) slideDown();
    else close();
  });
  useImperativeHandle(
    ref,
    () => ({
      get navigator() {
        return container.current;
      },
      get hasOpenedItself() {
        return opened.current?.opensByItself;
      },
      present: (...[screen, params, options]) => present({ screen, params, ...options }),
      finish,
      bottomSheetRef: () => (isMobile ? sheet.current : null),
    }),
    [container, isMobile, present, finish],
  );

  return (
    <>
      {opening && (
        <UserInterfaceIdiomProvider name="showcase" userInterfaceStyle="light">
          <ActionsSidePanel isBeside={!isMobile}>
            <MobileBottomPanel
              isSheet={isMobile}
              snapPoints={opening.snapPoints}
              controls={
                <>
                  <OnBottomSheetDismiss onDismiss={close} />
                  <SnapBottomSheet ref={sheet} to={opening.defaultSnapIndex ?? 1} />
                  <WatchSheetClosing isClosing={isClosing} />
                </>
              }
            >
              <ShowCaseNavigator
                ref={container}
                initialScreen={opening.screen}
                initialParams={opening.params}
                isOpenedByUser={isOpenedByUser}
                onDismiss={isMobile ? slideDown : close}
                onScreensChange={onScreensChange}
              />
            </MobileBottomPanel>
          </ActionsSidePanel>
        </UserInterfaceIdiomProvider>
      )}
      {surprises > 0 && <SidePanelGuard key={surprises} isBeside={!isMobile} />}
    </>
  );
});
