import { useObservableResourceHolder } from './useObservableResourceHolder';

/** An input that all readers of the key share: the stream under it can start anew on every `next`. */
export const useObservableInput = <T>(initial: T, key: string) =>
  useObservableResourceHolder().getInput(key, initial);
