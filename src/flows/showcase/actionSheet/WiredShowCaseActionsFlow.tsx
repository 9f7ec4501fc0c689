import { type RefObject, Suspense, useCallback, useEffect } from 'react';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { PartOfPage } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { WiredAddShippingAddressReminderMonitor } from '@/flows/showcase/gifting/reminders/WiredAddShippingAddressReminderMonitor';
import { WiredReceiveGiftReminderMonitor } from '@/flows/showcase/gifting/reminders/WiredReceiveGiftReminderMonitor';
import { WiredReceiveSendItemPreviewMonitor } from '@/flows/showcase/sendItem/receive/WiredReceiveSendItemPreviewMonitor';
import { ShowIsOverMonitor } from '@/flows/showcase/showEnd/ShowIsOverMonitor';
import { usePersistFn } from '@/services/async/usePersistFn';
import { AutoShowActions } from './AutoShowActions';
import { ShowCaseActionsFlow } from './ShowCaseActionsFlow';

export type EarlyRequest = RefObject<Parameters<ShowCaseActionsHandle['present']> | undefined>;

export interface ShowCaseActionsProps {
  /** True for the shows before and after the one in view: the phone app keeps them mounted. */
  isHidden: boolean;
  /** True if the user has opened a past show, and needn't be told that it is over. */
  viewingPastShow?: boolean;
}

interface WiredShowCaseActionsFlowProps extends ShowCaseActionsProps {
  earlyRequest: EarlyRequest;
}

const WiredShowCaseActionsFlow = ({
  isHidden,
  viewingPastShow,
  earlyRequest,
}: WiredShowCaseActionsFlowProps) => {
  const isMobile = useIsMobileLayout();
  const { actions, commentInput, isPresentingActions, sheetScreens$ } = useShowCaseContext();
  const onPresent = usePersistFn(() => {
    isPresentingActions.next(true);
    // The sheet only notices a keyboard that opens after it, so the comment field's keyboard would cover it.
    if (isMobile) commentInput.current?.blur();
  });
  const onDismiss = useCallback(() => isPresentingActions.next(false), [isPresentingActions]);
  const onScreensChange = useCallback(
    (screens: SheetScreens) => sheetScreens$.next(screens),
    [sheetScreens$],
  );
  useEffect(() => {
    if (earlyRequest.current) actions.current?.present(...earlyRequest.current);
    earlyRequest.current = undefined;
  }, [actions, earlyRequest]);
  return (
    <>
      <Suspense>
        <PartOfPage isInView={!isHidden}>
          <ShowCaseActionsFlow
            ref={actions}
            onPresent={onPresent}
            onDismiss={onDismiss}
            onScreensChange={onScreensChange}
          />
        </PartOfPage>
      </Suspense>
      {!isHidden && (
        <>
          <ShowIsOverMonitor viewingPastShow={viewingPastShow} />
          {/* These open pages by themselves, so they wait until the sheet has loaded: before that, only the latest
              request is kept. */}
          <WiredReceiveSendItemPreviewMonitor />
          <WiredAddShippingAddressReminderMonitor />
          <WiredReceiveGiftReminderMonitor />
          <Suspense>
            <AutoShowActions />
          </Suspense>
        </>
      )}
    </>
  );
};
export default WiredShowCaseActionsFlow;
