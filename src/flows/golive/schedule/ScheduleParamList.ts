import type { ActiveEventTemplate } from '@/flows/golive/events/ActiveEventTemplate';
import type { PillsSelectorParams } from '@/flows/golive/pills/PillsSelectorParams';

export interface ScheduleShowFormValue {
  /** A file on the device, as is the cover. */
  video: string;
  cover: string;
  title: string;
  date: Date;
  practiceMode: boolean;
  /** One at most. */
  event: ActiveEventTemplate[];
}

export interface NewShowParams extends Partial<Pick<ScheduleShowFormValue, 'video' | 'cover'>> {
  /** One of the two exists nowhere else. */
  hasUnsaved?: boolean;
}

export type ScheduleParamList = {
  _newShow: NewShowParams | undefined;
  _reviewShow: ScheduleShowFormValue;
  _pillSelector: PillsSelectorParams;
};
