import { createContext } from 'react';

interface ModalWrapperScope {
  /** Asks for a card of that height; gives it back with the function returned. */
  requestHeight: (height: number) => () => void;
}

/** Present exactly inside a card. */
export const ModalWrapperContext = createContext<ModalWrapperScope | null>(null);
