import { createContext, type PropsWithChildren, use, useMemo } from 'react';

const CurrentEventContext = createContext<{ eventId: string } | undefined>(undefined);

export const CurrentEventProvider = ({ eventId, children }: PropsWithChildren<{ eventId: string }>) => {
  const event = useMemo(() => ({ eventId }), [eventId]);
  return <CurrentEventContext value={event}>{children}</CurrentEventContext>;
};

/** The id of the event whose page the caller is on; undefined elsewhere. */
export const useCurrentEventId = () => use(CurrentEventContext)?.eventId;
