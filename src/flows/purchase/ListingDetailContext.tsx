import { createContext, type PropsWithChildren, useMemo } from 'react';

/** Closes the page that a purchase runs in; nothing where the purchase runs in a show or a profile. */
export const ListingDetailContext = createContext<{ dismiss: () => void } | undefined>(undefined);

export const ListingDetailContextProvider = ({
  onDismiss,
  children,
}: PropsWithChildren<{ onDismiss: () => void }>) => (
  <ListingDetailContext value={useMemo(() => ({ dismiss: onDismiss }), [onDismiss])}>
    {children}
  </ListingDetailContext>
);
