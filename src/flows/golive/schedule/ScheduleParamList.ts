import type { ActiveEventTemplate } from '@/flows/golive/events/ActiveEventTemplate';
import type { PillsSelectorParams } from '@/flows/golive/pills/PillsSelectorParams';

export interface ScheduleShowFormValue {
  /** `video` and `cover` are the URIs of local files. */
  video: string;
  cover: string;
  title: string;
  date: Date;
  practiceMode: boolean;
  /** Contains at most one event. */
  event: ActiveEventTemplate[];
}

export interface NewShowParams extends Partial<Pick<ScheduleShowFormValue, 'video' | 'cover'>> {
  /** True if the video or the cover was just recorded: it would be lost if the user left. */
  hasUnsaved?: boolean;
}

export type ScheduleParamList = {
  _newShow: NewShowParams | undefined;
  _reviewShow: ScheduleShowFormValue;
  _pillSelector: PillsSelectorParams;
};
