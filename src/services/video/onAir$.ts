import { BehaviorSubject, distinctUntilChanged, map } from 'rxjs';
import { type OnAir, type OnAirEvent, onAirReducer } from '@/domain/show/onAir';
import { isWeb } from '@/services/environment';
import { noteOnAir } from './lastOnAir';

/** The show that this window sends, and its role there. Also set for a guest who has just left: see `OnAir.state`. */
export const onAir$ = new BehaviorSubject<OnAir | undefined>(undefined);
export const dispatchOnAir = (event: OnAirEvent) => {
  const onAir = onAirReducer(onAir$.value, event);
  // Going on air resets `isForgotten`, however long ago the show was last sent.
  if (onAir?.state === 'asked' && onAir !== onAir$.value) noteOnAir(onAir.liveStreamId);
  onAir$.next(onAir);
};

export const isOnAir = (liveStreamId: string) =>
  onAir$.value?.liveStreamId === liveStreamId && onAir$.value.state !== 'left';

interface Room {
  liveStreamId: string;
  /**
   * The order of the pages: one with a higher number lies above. A lower page's room can open later than those above,
   * for example when an announced show goes on air.
   */
  order: number;
}
/** The open rooms of live shows, in the order of opening. If a show has several, only the first one sends. */
export const openRooms$ = new BehaviorSubject<readonly Room[]>([]);
export const isRoomOpen = (liveStreamId: string) =>
  openRooms$.value.some((room) => room.liveStreamId === liveStreamId);

/**
 * Whether a show can be previewed now. In the phone app, any open room uses the only engine. Browsers can join each
 * channel only once, so there only a room of the same show prevents it.
 */
export const canPreview$ = (liveStreamId: string) =>
  openRooms$.pipe(
    map((rooms) => !rooms.some((room) => !isWeb || room.liveStreamId === liveStreamId)),
    distinctUntilChanged(),
  );
