import { createContext, type ReactNode } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';

export interface ModalPresentation {
  /** For the page keys of open cards and side panels, the newest last. Nothing fills it yet: it is always empty. */
  modalPresented$: BehaviorSubject<readonly string[]>;
}

const createPresentation = (): ModalPresentation => ({
  modalPresented$: new BehaviorSubject<readonly string[]>([]),
});

export const ModalPresentationContext = createContext(createPresentation());

export const ModalPresentationContextProvider = ({ children }: { children?: ReactNode }) => (
  <ModalPresentationContext.Provider value={useStableRef(createPresentation)}>
    {children}
  </ModalPresentationContext.Provider>
);
