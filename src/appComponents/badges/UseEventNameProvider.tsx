import type { PropsWithChildren } from 'react';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { EventNameContext } from './EventNameContext';

export const UseEventNameProvider = ({ eventName, children }: PropsWithChildren<{ eventName?: string }>) => (
  <ObservableResourceHolderProvider namespace="useEventName/">
    <EventNameContext value={eventName}>{children}</EventNameContext>
  </ObservableResourceHolderProvider>
);
