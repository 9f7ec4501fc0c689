import { createContext, type ReactNode, useMemo } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';

interface CurrentShowContextValue {
  show: CurrentShow;
  /** Whether the show is embedded in another page. */
  isNested: boolean;
}

export const CurrentShowContext = createContext<CurrentShowContextValue | undefined>(undefined);

interface CurrentShowProviderProps {
  show: CurrentShow;
  isNested?: boolean;
  children?: ReactNode;
}

export const CurrentShowProvider = ({ show, isNested = false, children }: CurrentShowProviderProps) => (
  <CurrentShowContext value={useMemo(() => ({ show, isNested }), [show, isNested])}>
    {children}
  </CurrentShowContext>
);
