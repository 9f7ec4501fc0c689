import type { Timestamp } from '@/domain/basics/Timestamp';
import type { TimerStatus, TimerType } from '@/domain/enums/shows';

/** `{show}/timers/{id}`: a countdown that the host has set for everybody who watches. */
export interface ShowTimer {
  id: string;
  name: string;
  type: TimerType;
  status: TimerStatus;
  /** When the countdown ends. */
  maxDate: Timestamp;
  createdAt: Timestamp;
  updatedAt: Timestamp;
}
