import { memo, useEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useCampaignTracker } from '@/appComponents/campaigns/useCampaignTracker';
import { showCaseRow$ } from '@/appComponents/commonActions/showCaseRow$';
import { ErrorFallback } from '@/components/errors/ErrorFallback';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { AppModalProvider } from '@/components/modals/AppModalProvider';
import type { ShowcaseRouteParams } from '@/components/navigation/routes';
import { ScreenLinkIdParams } from '@/components/navigation/ScreenLinkIdParams';
import { AudioController } from '@/components/playback/AudioController';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { ShowCaseUserInteractedContext } from '@/flows/showcase/context/ShowCaseUserInteractedContext';
import { useAnnounceShowCasePageFocused } from '@/flows/showcase/context/useAnnounceShowCasePageFocused';
import { useIsBeneathPlayer } from '@/flows/showcase/context/useIsBeneathPlayer';
import { useUrlCodeInfo } from '@/flows/showcase/context/useUrlCodeInfo';
import { ShowCaseContent } from '@/flows/showcase/room/ShowCaseContent';
import { UseHook } from '@/services/async/UseHook';
import { usePersistFn } from '@/services/async/usePersistFn';

import { useStableRef } from '@/services/observables/useStableRef';
import { ShowCaseMultipleShows } from './ShowCaseMultipleShows';
import { SpecialUrlCodeHandler } from './SpecialUrlCodeHandler';
import { TrackCurrentShow } from './TrackCurrentShow';
import { useReportRecentlyViewedSeller } from './useReportRecentlyViewedSeller';

const useOpenAndClosed = ({ onOpen, onClosed }: ShowcaseRouteParams) => {
  const open = usePersistFn(() => onOpen?.());
  const close = usePersistFn(() => onClosed?.());
  useEffect(() => {
    open();
    return () => {
      showCaseRow$.next([]);
      close();
    };
  }, [open, close]);
};

const ShowCasePageContent = memo((params: ShowcaseRouteParams) => {
  const { showTicket, present, commentsOnly, isMinimized, videoOnly, gatedShowPassword } = params;
  const { urlCode, reelOnly } = useUrlCodeInfo();
  const interaction = useStableRef(() => ({ interacted$: new BehaviorSubject(false) }));
  useOpenAndClosed(params);
  const isBeneathPlayer = useIsBeneathPlayer();

  const drawShow = (show: CurrentShow, isCurrent: boolean) => (
    <>
      {isCurrent && !commentsOnly && <UseHook hook={useReportRecentlyViewedSeller} arg={{ show }} />}
      {isCurrent && <TrackCurrentShow show={show} />}
      <ShowCaseContent
        show={show}
        shouldBeMuted={isBeneathPlayer}
        videoOnly={Boolean(videoOnly)}
        commentsOnly={Boolean(isMinimized || commentsOnly)}
        viewingPastShow={params.viewingPastShow}
        gatedShowPassword={gatedShowPassword}
      />
    </>
  );
  return (
    <AudioController>
      <AppModalProvider>
        <ShowCaseUserInteractedContext value={interaction}>
          <UseHook hook={useAnnounceShowCasePageFocused} />
          <SpecialUrlCodeHandler
            screenLinkIdParams={ScreenLinkIdParams.pick(params)}
            redirectToEventPage={!showTicket && !present && !commentsOnly}
          >
            {!!params.c && <UseHook hook={useCampaignTracker} arg={params.c} />}
            <ShowCaseMultipleShows
              key={urlCode}
              initialUrlCode={urlCode}
              reelOnly={params.reelOnly ?? reelOnly}
              onSwitch={params.onSwitch}
            >
              {drawShow}
            </ShowCaseMultipleShows>
          </SpecialUrlCodeHandler>
        </ShowCaseUserInteractedContext>
      </AppModalProvider>
    </AudioController>
  );
});

export default withErrorBoundary(ShowCasePageContent, { fallback: ErrorFallback });
