import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { DatePickerCell } from '@/components/cells/DatePickerCell';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useDraft } from '@/components/modals/useDraft';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { EventSelectionCell } from '@/flows/golive/events/EventSelectionCell';
import { PracticeMode } from '@/flows/golive/PracticeMode';
import { SectionHeading } from '@/flows/golive/SectionHeading';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { requireTimeToCome } from './requireTimeToCome';
import type { NewShowParams, ScheduleParamList } from './ScheduleParamList';
import { ScheduleShowPreviewCell } from './ScheduleShowPreviewCell';
import { useScheduleShowForm } from './useScheduleShowForm';

const ScheduleNewShow = (params: NewShowParams) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation<StackNavigationProp<ScheduleParamList>>();
  const form = useScheduleShowForm(params);
  const { value, update, valid, touched } = form;
  useDraft(params.hasUnsaved || Object.keys(touched).length > 0);
  const { date } = value;
  // A missing file keeps "Next" disabled. Say so once the fields below are filled in.
  const field = renderControlFormField(form, Boolean(value.title && date));
  const { onPromise: review } = useOnPromise(async () => {
    if (!date) return;
    requireTimeToCome(date);
    navigation.push('_reviewShow', { ...value, date });
  });
  usePageViewTracking((events) => events.upcomingShowInfoPageViewed());
  return (
    <PanelScrollViewProvider>
      <PanelScrollView
        style={styles.fill}
        contentContainerStyle={{ paddingHorizontal: rpx(20), paddingBottom: 50 + bottom }}
        keyboardShouldPersistTaps="handled"
      >
        <View style={[styles.media, { gap: rpx(12), marginBottom: rpx(20) }]}>
          <ScheduleShowPreviewCell
            type="video"
            title="Video Preview"
            localFile={value.video}
            onChange={update.video}
            errorMsg={field('video').errorMsg}
            style={styles.fill}
          />
          <ScheduleShowPreviewCell
            type="photo"
            title="Image Cover"
            localFile={value.cover}
            onChange={update.cover}
            errorMsg={field('cover').errorMsg}
            style={styles.fill}
          />
        </View>
        <Input placeholder="Show Title" {...field('title')} />
        <SectionHeading title="Schedule" />
        <DatePickerCell value={date} onChange={update.date} />
        <PracticeMode value={value.practiceMode} update={update.practiceMode} />
        <EventSelectionCell value={value.event} update={update.event} valid={valid.event} date={date} />
      </PanelScrollView>
      <PanelBottomView style={{ paddingHorizontal: rpx(20) }}>
        <Button title="Next" disabled={!form.allValid} onPress={review} />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};

export const ScheduleNewShowPage = wrapNavigatorScreen(ScheduleNewShow, { title: 'Schedule Show' });

const styles = StyleSheet.create({ fill: { flex: 1 }, media: { flexDirection: 'row' } });
