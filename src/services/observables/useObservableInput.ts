import { useObservableResourceHolder } from './useObservableResourceHolder';

/** A subject that all components with this key share, for example to reload a stream on every `next`. */
export const useObservableInput = <T>(initial: T, key: string) =>
  useObservableResourceHolder().getInput(key, initial);
