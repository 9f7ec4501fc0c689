import { createContext, type PropsWithChildren, use } from 'react';
import { BehaviorSubject, Subject } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';
import type { PlaybackState } from './VideoProps';

type ReplayCommand = { type: 'play' | 'pause' | 'replay' } | { type: 'seeking'; position: number };

/** Connects a replay with its controls, which may be far apart in the component tree. */
interface ReplayPlayerContextValue {
  /** Whether the controls are shown. */
  visible$: BehaviorSubject<boolean>;
  state$: BehaviorSubject<PlaybackState>;
  command$: Subject<ReplayCommand>;
}

const ReplayPlayerContext = createContext<ReplayPlayerContextValue | undefined>(undefined);

export const ReplayPlayerContextProvider = ({ children }: PropsWithChildren) => {
  const value = useStableRef<ReplayPlayerContextValue>(() => ({
    visible$: new BehaviorSubject(false),
    state$: new BehaviorSubject<PlaybackState>({ status: 'buffering', position: 0 }),
    command$: new Subject(),
  }));
  return <ReplayPlayerContext value={value}>{children}</ReplayPlayerContext>;
};

export const useReplayPlayerContext = () => {
  const value = use(ReplayPlayerContext);
  if (!value) throw new Error('There is no ReplayPlayerContextProvider around this component');
  return value;
};
