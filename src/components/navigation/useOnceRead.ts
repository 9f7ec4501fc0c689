import { useOnceInView } from './useOnceInView';

/** In ms. A page that was visible for a shorter time can't have been read. */
export const TIME_TO_READ = 800;

/** Calls `act` once, after the user has had the time to read the calling page. */
export const useOnceRead = (act: () => unknown) => useOnceInView(act, TIME_TO_READ);
