import type { ReactNode } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { AppModalContext, type AppModalEntry } from './AppModalContext';
import { AppModalRoot } from './AppModalRoot';
import { AriaHiddenWhenCovered } from './AriaHiddenWhenCovered';

/** Shows the modals of its descendants, one at a time, over its content. */
export const AppModalProvider = ({ children }: { children?: ReactNode }) => {
  const slot = useStableRef(() => new BehaviorSubject<AppModalEntry | null>(null));
  const [entry] = useBehaviorSubject(slot);
  return (
    <AppModalContext.Provider value={slot}>
      <AriaHiddenWhenCovered isCovered={entry !== null}>{children}</AriaHiddenWhenCovered>
      <AppModalRoot slot={slot} />
    </AppModalContext.Provider>
  );
};
