import { Fragment, memo, type PropsWithChildren, useEffect, useState } from 'react';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { isPaying } from '@/appComponents/showSheet/afterPaying';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { ReplayPlayerContextProvider } from '@/components/playback/ReplayPlayerContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { FirstBidQuestionProvider } from '@/flows/showcase/auction/bidding/FirstBidQuestionProvider';
import { AuctionBiddingContextProvider } from '@/flows/showcase/auction/context/AuctionBiddingContextProvider';
import { AuctionContextProvider } from '@/flows/showcase/auction/context/AuctionContextProvider';
import { ActionMenuProvider } from '@/flows/showcase/commentMenu/ActionMenuProvider';
import { ShowCaseThemeProvider } from '@/flows/showcase/context/ShowCaseThemeProvider';
import { useWayIn } from '@/flows/showcase/context/useWayIn';
import { RandomSelectorModalProvider } from '@/flows/showcase/randomPicker/RandomSelectorModalProvider';
import { WiredAgoraTokensCreator } from '@/flows/showcase/tokens/WiredAgoraTokensCreator';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { ShowCaseContentImpl, type ShowCaseContentImplProps } from './ShowCaseContentImpl';
import { useReportShowOpened } from './useReportShowOpened';
import { useShowOfRoom } from './useShowOfRoom';

interface ShowCaseContentProps extends ShowCaseContentImplProps {
  show: CurrentShow;
  /** The room stands inside another page. */
  isNested?: boolean;
  gatedShowPassword?: string;
}

/** Reports whether the viewer is paying, or answering an offer, in the room's sheet. */
const WatchPaying = ({ onChange, children }: PropsWithChildren<{ onChange: (isBusy: boolean) => void }>) => {
  const [screens] = useBehaviorSubject(useShowCaseContext().sheetScreens$);
  const isBusy = isPaying(screens);
  useEffect(() => onChange(isBusy), [onChange, isBusy]);
  return children;
};

/** One show's room. */
export const ShowCaseContent = memo(
  ({ show: latest, isNested = false, gatedShowPassword, ...body }: ShowCaseContentProps) => {
    const [isBusy, setIsBusy] = useState(false);
    const show = useShowOfRoom(latest, isBusy);
    useReportShowOpened(show);
    const wayIn = useWayIn(show, isNested);
    const { exists, identifier } = showInfo(show);
    if (!exists) return null;
    return (
      // The key gives each show a new room: when an announced show goes on air, all state starts afresh.
      <Fragment key={identifier}>
        {nest(
          // Outermost first. Keep the order: each one may read the contexts of those before it.
          <RandomSelectorModalProvider />,
          <ShowCaseThemeProvider show={show} />,
          <CurrentShowProvider show={show} isNested={isNested} />,
          <ReplayPlayerContextProvider />,
          <AuctionContextProvider />,
          <AuctionBiddingContextProvider />,
          <FirstBidQuestionProvider />,
          <ShowCaseNavigatorProvider wayIn={wayIn} />,
          <WatchPaying onChange={setIsBusy} />,
          <WiredAgoraTokensCreator show={show} gatedShowPassword={gatedShowPassword} />,
          <ActionMenuProvider />,
          <ShowCaseContentImpl {...body} />,
        )}
      </Fragment>
    );
  },
);
