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
  onPayingChange?: (isPaying: boolean) => void;
}

/** A show's room within another page. An announced show starts to play once it is on air. */
export const EmbeddedShowRoom = ({ show, onEnterFullScreen, onPayingChange }: EmbeddedShowRoomProps) => {
  const { identifier } = showInfo(show);
  // If the show is deleted meanwhile, its last state stays in view.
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
      onPayingChange={onPayingChange}
    />
  );
};
