import { useForm } from '@/components/forms/useForm';
import { deferredValid } from '@/domain/validators/deferredValid';
import { optional } from '@/domain/validators/optional';
import { validIf } from '@/domain/validators/ValidationResult';
import { type ActiveEventTemplate, isWithInRange } from '@/flows/golive/events/ActiveEventTemplate';
import type { NewShowParams, ScheduleShowFormValue } from './ScheduleParamList';

type Draft = Omit<ScheduleShowFormValue, 'date'> & { date: Date | undefined };

const covers = (date: Date) => (rows: ActiveEventTemplate[]) =>
  validIf(rows.every(isWithInRange(date)), 'Selected event is not within range of the date');

export const useScheduleShowForm = ({ video = '', cover = '' }: NewShowParams) =>
  useForm<Draft>({
    video: { defaultValue: video },
    cover: { defaultValue: cover },
    title: { defaultValue: '' },
    date: {},
    practiceMode: { defaultValue: false, valid: optional },
    event: { defaultValue: [], valid: deferredValid(({ date }) => (date ? covers(date) : optional)) },
  });
