import { createContext } from 'react';

interface ModalWrapperScope {
  /** Sets the card's height until the returned function is called. */
  requestHeight: (height: number) => () => void;
}

/** Null unless inside a `ModalWrapper` that is shown as a card. */
export const ModalWrapperContext = createContext<ModalWrapperScope | null>(null);
