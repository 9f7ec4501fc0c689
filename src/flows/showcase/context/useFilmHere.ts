import { useOpenShow } from '@/appComponents/commonActions/useOpenShow';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { usePersistFn } from '@/services/async/usePersistFn';

/** For a press that puts a host or guest on air: in this room, or from a preview, which films nobody, in one of its own. */
export const useFilmHere = () => {
  const { mayFilm$ } = useShowCaseContext();
  const show = useCurrentShow();
  const isNested = useIsCurrentShowNested();
  const openShow = useOpenShow();
  return usePersistFn(() => (isNested ? openShow(show) : mayFilm$.next(true)));
};
