import { useContext, useEffect, useRef } from 'react';
import { filter, type Subscription, take } from 'rxjs';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { useStableRef } from '@/services/observables/useStableRef';
import { AppModalContext, type AppModalEntry } from './AppModalContext';

type AppModalProps = Omit<AppModalEntry, '_modalKey'>;

/** Shows a card over the nearest `AppModalProvider`. If several are open, they are shown one after the other. */
const AppModal = ({ visible, children, onDismiss, containerStyle }: AppModalProps) => {
  const slot = useContext(AppModalContext);
  if (!slot) throw new Error('An AppModal needs an AppModalProvider above it.');
  const key = useStableRef(Math.random);
  const entry = { visible, children, onDismiss, containerStyle, _modalKey: key };
  const latest = useAutoUpdatingRef(entry);
  const turn = useRef<Subscription>(undefined);

  useEffect(() => {
    if (!visible) return;
    return () => {
      turn.current?.unsubscribe();
      if (slot.value?._modalKey === key) slot.next(null);
    };
  }, [visible, slot, key]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the entry is made of these
  useEffect(() => {
    if (!visible) return;
    if (slot.value?._modalKey === key) slot.next(latest.current);
    // Re-renders keep the place in the queue, so that modals are shown in the order in which they were opened.
    else if (turn.current?.closed ?? true)
      turn.current = slot
        .pipe(
          filter(() => !slot.value),
          take(1),
        )
        .subscribe(() => slot.next(latest.current));
  }, [visible, children, onDismiss, containerStyle, slot, key, latest]);

  return null;
};
export default AppModal;
