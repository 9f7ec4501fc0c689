import { filter } from 'rxjs';
import { fromShow$ } from '@/appComponents/currentShow/fromShowRef$';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { ShowCaseContent } from './ShowCaseContent';

interface EmbeddedShowRoomProps {
  show: CurrentShow;
  onEnterFullScreen?: (show: CurrentShow) => void;
}

/** The room of one show within another page: once an announced show is on air, it plays. */
export const EmbeddedShowRoom = ({ show, onEnterFullScreen }: EmbeddedShowRoomProps) => {
  const { identifier } = showInfo(show);
  // A show that is taken away meanwhile stays on view as it was.
  const current = useLocalObservable(
    () => fromShow$(show).pipe(filter((fresh) => showInfo(fresh).exists)),
    [identifier],
    show,
  );
  const enterFullScreen = usePersistFn(() => onEnterFullScreen?.(show));
  return (
    <ShowCaseContent
      show={current}
      isNested
      shouldBeMuted={false}
      onEnterFullScreen={onEnterFullScreen && enterFullScreen}
    />
  );
};
