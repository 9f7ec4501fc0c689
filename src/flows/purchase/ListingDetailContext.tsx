import { createContext, type PropsWithChildren, useMemo } from 'react';

/** Closes the product's page in which a purchase runs. Undefined if the purchase runs in a show or a profile. */
export const ListingDetailContext = createContext<{ dismiss: () => void } | undefined>(undefined);

export const ListingDetailContextProvider = ({
  onDismiss,
  children,
}: PropsWithChildren<{ onDismiss: () => void }>) => (
  <ListingDetailContext value={useMemo(() => ({ dismiss: onDismiss }), [onDismiss])}>
    {children}
  </ListingDetailContext>
);
