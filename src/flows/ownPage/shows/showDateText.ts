import { formatDateTime } from '@/domain/dates/formatDateTime';
import { formatShowStartTimeLong } from '@/domain/dates/formatShowStartTimeLong';
import type { CurrentShow } from '@/domain/show/CurrentShow';

export const isRunning = (show: CurrentShow) => {
  const status = show.type === 'liveShow' ? show.liveStream.primary?.status : undefined;
  return status?.initialized === true && !status.finished && !status.aborted;
};

/** The date of a past or upcoming show; an empty string if it has none. */
export const showDateText = (show: CurrentShow) => {
  switch (show.type) {
    case 'upcomingShow':
      return formatShowStartTimeLong(show.upcomingShow.startsAt?.toDate(), { yesterday: true }) ?? '';
    case 'liveShow': {
      const { startedAt, disconnectedAt, createdAt } = show.liveStream;
      const date = (startedAt ?? disconnectedAt ?? createdAt)?.toDate();
      return formatShowStartTimeLong(date, { yesterday: true }) ?? '';
    }
    case 'replay': {
      const date = (show.liveStream.startedAt ?? show.liveStream.createdAt)?.toDate();
      return date ? formatDateTime(date, { formatForm: 'short' }).date : '';
    }
    default:
      return '';
  }
};
