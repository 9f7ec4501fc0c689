import { BehaviorSubject, distinctUntilChanged, map } from 'rxjs';
import { afterSign, type OnAir, type Sign } from '@/domain/show/onAir';
import { isWeb } from '@/services/environment';
import { noteOnAir } from './lastOnAir';

/** The one record of what this window films. */
export const onAir$ = new BehaviorSubject<OnAir | undefined>(undefined);
export const tellOnAir = (sign: Sign) => {
  const onAir = afterSign(onAir$.value, sign);
  // However long the show was off the air, a press for it counts.
  if (onAir?.state === 'asked' && onAir !== onAir$.value) noteOnAir(onAir.liveStreamId);
  onAir$.next(onAir);
};

export const isOnAir = (liveStreamId: string) =>
  onAir$.value?.liveStreamId === liveStreamId && onAir$.value.state !== 'left';

interface Room {
  liveStreamId: string;
  /** Of its page, above those with less. The room itself may begin later than theirs, as that of an announced show does. */
  order: number;
}
/** The open rooms of live shows, in the order in which they came. The first of a show sends for all of them. */
export const openRooms$ = new BehaviorSubject<readonly Room[]>([]);
export const isRoomOpen = (liveStreamId: string) =>
  openRooms$.value.some((room) => room.liveStreamId === liveStreamId);

/** A phone's one video engine stays with the open room, and a browser is in each channel once. */
export const canPreview$ = (liveStreamId: string) =>
  openRooms$.pipe(
    map((rooms) => !rooms.some((room) => !isWeb || room.liveStreamId === liveStreamId)),
    distinctUntilChanged(),
  );
