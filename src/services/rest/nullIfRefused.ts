import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { isTemporary } from './isTemporary';

/** Returns `load`, but with null as the result if the server refuses the request: repeating it would change nothing. */
export const nullIfRefused =
  <T>(load: () => Promise<T>) =>
  async () => {
    try {
      return await load();
    } catch (failure) {
      if (isTemporary(failure)) throw failure;
      onErrorIgnore(failure);
      return null;
    }
  };
