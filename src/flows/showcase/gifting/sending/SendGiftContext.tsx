import { createContext, type PropsWithChildren, useMemo } from 'react';

interface SendGift {
  onDone: () => void;
}

/** Lets a flow around the gift pages decide what comes after a sent gift. */
export const SendGiftContext = createContext<SendGift | null>(null);

export const SendGiftContextProvider = ({ onDone, children }: PropsWithChildren<SendGift>) => (
  <SendGiftContext value={useMemo(() => ({ onDone }), [onDone])}>{children}</SendGiftContext>
);
