import { createContext, type PropsWithChildren, use, useCallback, useEffect, useState } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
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
 * The room asks, not the bid button: one that stands in the sheet is gone once the forms for card and
 * address have taken its place. A question ends with the auction that it was about.
 */
export const FirstBidQuestionProvider = ({ children }: PropsWithChildren) => {
  const { auction } = useAuctionMoment();
  const auctionId = auction?.id;
  const [question, setQuestion] = useState<FirstBidQuestion & { auctionId?: string }>();
  const ask = useCallback((asked: FirstBidQuestion) => setQuestion({ ...asked, auctionId }), [auctionId]);
  const dismiss = () => setQuestion(undefined);
  // While the card goes, Enter can press its button again: that finds no question any more.
  const confirm = usePersistFn(() => {
    dismiss();
    question?.onConfirm();
  });
  // Read before an auction starts, and then at hand: until it is known, a press on the bid button does nothing.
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
