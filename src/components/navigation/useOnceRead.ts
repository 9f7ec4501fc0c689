import { useOnceInView } from './useOnceInView';

/** In ms. Nobody has read what was gone sooner. */
export const TIME_TO_READ = 800;

/** Acts once the user has had the time to read the calling page. */
export const useOnceRead = (act: () => unknown) => useOnceInView(act, TIME_TO_READ);
