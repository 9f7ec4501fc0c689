import { useCallback, useEffect, useRef, useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import Snackbar from './Snackbar';
import { SnackbarExitContext } from './SnackbarExitContext';
import { snackbarDebug } from './snackbarDebug';
import { type SnackbarRequest, snackbarSlot } from './snackbarSlot';

const DISMISS_AFTER = 3000;

interface Card {
  request: SnackbarRequest;
  key: number;
}

interface SnackbarCardProps {
  card: Card;
  isCurrent: boolean;
  onGone: (card: Card) => void;
}

const SnackbarCard = ({ card, isCurrent, onGone }: SnackbarCardProps) => {
  const playExit = useRef<(whenGone: () => void) => void>(null);
  useEffect(() => {
    if (isCurrent) return;
    const whenGone = () => onGone(card);
    if (playExit.current) playExit.current(whenGone);
    else whenGone();
  }, [isCurrent, onGone, card]);
  /** Does nothing for a card that is already sliding out, because that could dismiss the next card. */
  const onDismiss = usePersistFn(() => {
    if (isCurrent) snackbarSlot.next(null);
  });
  return (
    <SnackbarExitContext.Provider value={playExit}>
      <Snackbar {...card.request} onDismiss={onDismiss} />
    </SnackbarExitContext.Provider>
  );
};

/** Shows the app's snackbars on top of every page. Mounted once. */
export const WiredSnackbar = () => {
  const [current] = useBehaviorSubject(snackbarSlot);
  const [cards, setCards] = useState<readonly Card[]>([]);
  const count = useRef(0);

  useEffect(() => {
    if (!current) return;
    count.current += 1;
    const card = { request: current, key: count.current };
    setCards((others) => [...others, card]);
    const timer = setTimeout(() => snackbarSlot.next(null), current.dismiss ?? DISMISS_AFTER);
    return () => {
      clearTimeout(timer);
      snackbarDebug('snackbar dismissed');
    };
  }, [current]);

  const onGone = useCallback((card: Card) => setCards((all) => all.filter((other) => other !== card)), []);
  return cards.map((card) => (
    <SnackbarCard
      key={card.key}
      card={card}
      isCurrent={card.request === current && card.key === count.current}
      onGone={onGone}
    />
  ));
};
