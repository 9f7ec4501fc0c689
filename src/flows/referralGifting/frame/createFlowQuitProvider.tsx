// biome-ignore-all lint/correctness/noComponentHookFactories: each flow calls it once, beside its other constants
import type { PropsWithChildren } from 'react';
import { createContext, use, useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';

interface FlowQuit {
  quitFlow: () => void;
  /** Returns a function that removes the listener. */
  listenOnFlowQuit: (listener: () => void) => () => void;
}

export type FlowQuitProviderProps = PropsWithChildren<Pick<FlowQuit, 'quitFlow'>>;

/**
 * Lets any page of a flow quit the flow, or listen for that. Listeners aren't called if the user dismisses the sheet.
 */
export const createFlowQuitProvider = (name: string) => {
  const displayName = `${name}QuitProvider`;
  const Context = createContext<FlowQuit | undefined>(undefined);

  const FlowQuitProvider = ({ quitFlow, children }: FlowQuitProviderProps) => {
    const leave = usePersistFn(quitFlow);
    const value = useStableRef((): FlowQuit => {
      const listeners = new Set<() => void>();
      return {
        quitFlow: () => {
          for (const listener of [...listeners]) listener();
          leave();
        },
        listenOnFlowQuit: (listener) => {
          listeners.add(listener);
          return () => void listeners.delete(listener);
        },
      };
    });
    return <Context value={value}>{children}</Context>;
  };
  FlowQuitProvider.displayName = displayName;

  const useProvided = () => {
    const value = use(Context);
    if (!value) throw new Error(`use${name}Quit must be used within a ${displayName}`);
    return value;
  };
  const useFlowQuit = () => useProvided().quitFlow;
  const useOnFlowQuit = (listener: () => void) => {
    const { listenOnFlowQuit } = useProvided();
    const latest = usePersistFn(listener);
    useEffect(() => listenOnFlowQuit(latest), [listenOnFlowQuit, latest]);
  };
  return { FlowQuitProvider, useFlowQuit, useOnFlowQuit };
};
