import { createContext, type ReactNode } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';

export interface ModalPresentation {
  /** The cards and side panels in view, by their pages' keys; the newest last. */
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
