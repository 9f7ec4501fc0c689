import { Fragment, memo, type PropsWithChildren, useEffect, useState } from 'react';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { isPaying, isResult } from '@/appComponents/showSheet/afterPaying';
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
import { type PurchaseStep, useShowOfRoom } from './useShowOfRoom';

interface ShowCaseContentProps extends ShowCaseContentImplProps {
  show: CurrentShow;
  /** The room stands inside another page. */
  isNested?: boolean;
  gatedShowPassword?: string;
  /** Called when the viewer begins to pay or to answer an offer, and once they have read the result. */
  onPayingChange?: (isPaying: boolean) => void;
}

interface WatchPurchaseProps {
  onChange: (step: PurchaseStep | undefined) => void;
}
/** Reports what the viewer does in the room's sheet, if that is a payment or the answer to an offer. */
const WatchPurchase = ({ onChange, children }: PropsWithChildren<WatchPurchaseProps>) => {
  const [screens] = useBehaviorSubject(useShowCaseContext().sheetScreens$);
  const step = isResult(screens.at(-1)) ? 'result' : isPaying(screens) ? 'paying' : undefined;
  useEffect(() => onChange(step), [onChange, step]);
  return children;
};

/** One show's room. */
export const ShowCaseContent = memo(
  ({ show: latest, isNested = false, gatedShowPassword, onPayingChange, ...body }: ShowCaseContentProps) => {
    const [purchaseStep, setPurchaseStep] = useState<PurchaseStep>();
    const show = useShowOfRoom(latest, purchaseStep);
    const isBuying = purchaseStep !== undefined;
    useEffect(() => {
      if (!isBuying) return;
      onPayingChange?.(true);
      return () => onPayingChange?.(false);
    }, [isBuying, onPayingChange]);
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
          <WatchPurchase onChange={setPurchaseStep} />,
          <WiredAgoraTokensCreator show={show} gatedShowPassword={gatedShowPassword} />,
          <ActionMenuProvider />,
          <ShowCaseContentImpl {...body} />,
        )}
      </Fragment>
    );
  },
);
