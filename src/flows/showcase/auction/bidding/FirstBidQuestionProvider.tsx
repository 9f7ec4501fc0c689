import { createContext, type PropsWithChildren, use, useCallback, useEffect, useState } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { ignoreSecondPress } from '@/components/actions/ignoreSecondPress';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { FirstBidConfirmation } from './FirstBidConfirmation';
import { preparationsBeforeBidding$ } from './preparationsBeforeBidding$';

interface FirstBidQuestion {
  price: number;
  onConfirm(): void;
}

const AskContext = createContext<(question: FirstBidQuestion) => void>(() => {});
export const useAskBeforeFirstBid = () => use(AskContext);

/**
 * Asks to confirm a first bid. The room does this and not the bid button, because a button in the sheet is unmounted
 * when the forms for card and address close the sheet. The question closes when the next auction begins.
 */
export const FirstBidQuestionProvider = ({ children }: PropsWithChildren) => {
  const { auction } = useAuctionMoment();
  const auctionId = auction?.id;
  const [question, setQuestion] = useState<FirstBidQuestion & { auctionId?: string }>();
  const ask = useCallback((asked: FirstBidQuestion) => setQuestion({ ...asked, auctionId }), [auctionId]);
  const dismiss = () => setQuestion(undefined);
  // While the dialog closes, Enter can press its button again. The question is gone by then, so nothing is bid twice.
  const confirm = usePersistFn(
    () => {
      dismiss();
      question?.onConfirm();
    },
    { decorator: ignoreSecondPress },
  );
  // Loaded before an auction starts: until this data is known, a press on the bid button does nothing.
  const hasAuctions = useCurrentShow().type === 'liveShow';
  useEffect(() => {
    if (!hasAuctions) return;
    const reading = preparationsBeforeBidding$().subscribe({ error: onErrorIgnore });
    return () => reading.unsubscribe();
  }, [hasAuctions]);
  return (
    <AskContext value={ask}>
      {children}
      {question && question.auctionId === auctionId && (
        <FirstBidConfirmation
          price={question.price}
          productName={auction?.listing.name}
          onDismiss={dismiss}
          onConfirm={confirm}
        />
      )}
    </AskContext>
  );
};
