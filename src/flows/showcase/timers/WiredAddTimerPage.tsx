import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { DatePickerCell } from '@/components/cells/DatePickerCell';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useForm } from '@/components/forms/useForm';
import { WheelPicker } from '@/components/forms/WheelPicker';
import { isLowWindow } from '@/components/layout/layoutRules';
import { useWindowRule } from '@/components/layout/useWindowRule';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { SwitchControl } from '@/components/switches/SwitchControl';
import { TimerType } from '@/domain/enums/shows';
import { showInfo } from '@/domain/show/showInfo';
import { validIf } from '@/domain/validators/ValidationResult';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

export interface AddTimerParams {
  onPageViewed?: (events: AnalyticEvents) => void;
}
interface TimerForm {
  name: string;
  /** The timer ends at a chosen date and time, not after a duration. */
  datetimeMode: boolean;
  time?: Partial<Record<'hours' | 'minutes' | 'seconds', number>>;
  datetime?: Date;
}

const wheels = [
  { part: 'hours', unit: 'h', count: 24 },
  { part: 'minutes', unit: 'm', count: 60 },
  { part: 'seconds', unit: 's', count: 60 },
] as const;

const hasTime = (_value: unknown, { datetimeMode, datetime, time }: TimerForm) =>
  validIf((datetimeMode ? datetime : time) !== undefined, 'This field is required');

const endOf = ({ datetimeMode, datetime, time: { hours = 0, minutes = 0, seconds = 0 } = {} }: TimerForm) =>
  datetimeMode && datetime ? datetime : new Date(Date.now() + ((hours * 60 + minutes) * 60 + seconds) * 1000);

/** Sets a countdown for everybody who watches. */
const WiredAddTimerPage = ({ onPageViewed }: AddTimerParams) => {
  const show = useCurrentShow();
  const navigation = useShowCaseActionScreensNavigation();
  const { showTimerService } = useServiceFactory();
  usePageViewTracking((events) => onPageViewed?.(events));
  const form = useForm<TimerForm>({
    name: { defaultValue: '' },
    datetimeMode: { defaultValue: false, valid: () => validIf(true, '') },
    time: { valid: hasTime },
    datetime: { valid: hasTime },
  });
  const { datetimeMode, time, datetime } = form.value;
  const chosen = useRef(time);
  // In a low window the wheels would be out of view below the other fields.
  const isBeside = useWindowRule(isLowWindow) && !datetimeMode;
  const save = useOnPromise(async () => {
    const { identifier } = showInfo(show);
    const createTimerRequest = {
      name: form.value.name,
      type: TimerType.DATE_TIME,
      maxDate: endOf(form.value).toISOString(),
    };
    await (show.type === 'liveShow'
      ? showTimerService.showTimerApiControllerCreateLiveStreamTimer({
          liveStreamId: identifier,
          createTimerRequest,
        })
      : showTimerService.showTimerApiControllerCreateUpcomingShowTimer({
          upcomingShowId: identifier,
          createTimerRequest,
        }));
    navigation.replace('_timerViewer');
  });
  return (
    <View style={styles.page}>
      <PanelScrollView style={styles.page} contentContainerStyle={[styles.form, isBeside && styles.row]}>
        <View style={[styles.about, isBeside && styles.half]}>
          <Input placeholder="Timer name" {...renderControlFormField(form)('name')} />
          <View style={styles.mode}>
            <Typography.Text bold>Date/Time</Typography.Text>
            <SwitchControl aria-label="Date/Time" on={datetimeMode} onChange={form.update.datetimeMode} />
          </View>
        </View>
        {datetimeMode ? (
          <DatePickerCell value={datetime} onChange={form.update.datetime} />
        ) : (
          <View style={[styles.wheels, isBeside && styles.half]}>
            {wheels.map(({ part, ...wheel }) => (
              <WheelPicker
                key={part}
                {...wheel}
                label={part}
                isLow={isBeside}
                value={time?.[part] ?? 0}
                onChange={(value) => {
                  // Two wheels may turn at the same time, before a render: the ref keeps the choice of both.
                  chosen.current = { ...chosen.current, [part]: value };
                  form.update.time(chosen.current);
                }}
              />
            ))}
          </View>
        )}
      </PanelScrollView>
      <PanelBottomView>
        <Button title="Save" disabled={!form.allValid} loading={save.loading} onPress={save.onPromise} />
      </PanelBottomView>
    </View>
  );
};
export default WiredAddTimerPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { gap: 18, paddingHorizontal: 20, paddingTop: 12 },
  row: { flexDirection: 'row' },
  about: { gap: 18 },
  half: { flex: 1 },
  mode: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  wheels: { flexDirection: 'row' },
});
