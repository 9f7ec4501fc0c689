import { BehaviorSubject } from 'rxjs';
import { afterSign, type OnAir, type Sign } from '@/domain/show/onAir';

/** The one record of what this window films. */
export const onAir$ = new BehaviorSubject<OnAir | undefined>(undefined);
export const tellOnAir = (sign: Sign) => onAir$.next(afterSign(onAir$.value, sign));

export const isOnAir = (liveStreamId: string) =>
  onAir$.value?.liveStreamId === liveStreamId && onAir$.value.state !== 'left';

interface Room {
  liveStreamId: string;
  /** When its page was opened. The room itself may begin later, beneath others, as that of an announced show does. */
  openedAt: number;
}
/** The open rooms of live shows, in the order in which they came. The first of a show sends for all of them. */
export const openRooms$ = new BehaviorSubject<readonly Room[]>([]);
export const isRoomOpen = (liveStreamId: string) =>
  openRooms$.value.some((room) => room.liveStreamId === liveStreamId);
