import { TimerStatus, TimerType } from '@/domain/enums/shows';
import { timeStampFrom } from '@/services/cloud';

const seconds = Date.now() / 1000;
const createdAt = timeStampFrom({ seconds, nanoseconds: 944_065_000 });

/** A timer to preview countdowns with. */
export const mockDateTimetimer = {
  id: 'preview',
  name: 'Flash sale',
  type: TimerType.DATE_TIME,
  status: TimerStatus.RUNNING,
  maxDate: timeStampFrom({ seconds: seconds + 5000, nanoseconds: 590_000_000 }),
  createdAt,
  updatedAt: createdAt,
};
