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

export type NewShowParams = Partial<Pick<ScheduleShowFormValue, 'video' | 'cover'>>;

export interface ShowReviewParams extends ScheduleShowFormValue {
  /** Called when the show is on its way to the server, and again if it does not arrive. */
  onSending?: (isSending: boolean) => void;
}

export type ScheduleParamList = {
  _newShow: NewShowParams | undefined;
  _reviewShow: ShowReviewParams;
  _pillSelector: PillsSelectorParams;
};
