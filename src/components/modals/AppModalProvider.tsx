import type { ReactNode } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';
import { AppModalContext, type AppModalEntry } from './AppModalContext';
import { AppModalRoot } from './AppModalRoot';

/** Shows the modals of everything below it over that, one at a time. */
export const AppModalProvider = ({ children }: { children?: ReactNode }) => {
  const slot = useStableRef(() => new BehaviorSubject<AppModalEntry | null>(null));
  return (
    <AppModalContext.Provider value={slot}>
      {children}
      <AppModalRoot slot={slot} />
    </AppModalContext.Provider>
  );
};
