import { createContext, type PropsWithChildren, use, useMemo } from 'react';

const CurrentEventContext = createContext<{ eventId: string } | undefined>(undefined);

export const CurrentEventProvider = ({ eventId, children }: PropsWithChildren<{ eventId: string }>) => {
  const event = useMemo(() => ({ eventId }), [eventId]);
  return <CurrentEventContext value={event}>{children}</CurrentEventContext>;
};

/** The event on whose own page the caller stands. */
export const useCurrentEventId = () => use(CurrentEventContext)?.eventId;
