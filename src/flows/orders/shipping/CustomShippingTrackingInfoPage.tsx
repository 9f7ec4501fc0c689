import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useForm } from '@/components/forms/useForm';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { OrderStackParamList } from '@/components/navigation/routes';
import { useNavBack } from '@/components/navigation/useNavBack';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';

const TrackingForm = ({
  trackingInfo = '',
  trackingURL = '',
  onSave,
}: OrderStackParamList['_orderCustomTrackingInfo']) => {
  const { rpx } = useResponsiveContext();
  const navBack = useNavBack();
  const { value, update, allValid } = useForm({
    trackingInfo: { defaultValue: trackingInfo },
    trackingURL: { defaultValue: trackingURL },
  });
  const { loading, onPromise: save } = useOnPromise(async () => {
    await onSave(value.trackingInfo.trim(), value.trackingURL.trim());
    navBack();
  });
  usePageViewTracking((events) => events.sellerSoldOrderTrackingDetailPageViewed());
  const field = (name: keyof typeof value, placeholder: string) =>
    ({
      placeholder,
      'aria-label': placeholder,
      value: value[name],
      onChangeText: update[name],
      editable: !loading,
      onSubmitEditing: () => allValid && !loading && save(),
      autoCapitalize: 'none',
      autoCorrect: false,
    }) as const;
  return (
    <PanelScrollViewProvider>
      <PanelScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: rpx(20) }}>
        <Input {...field('trackingInfo', 'Tracking #')} />
        <Input {...field('trackingURL', 'Tracking URL')} keyboardType="url" style={{ marginTop: rpx(10) }} />
        <Typography.Paragraph size={rpx(12)} color={Colors.Gray7} mt={rpx(20)}>
          Add a tracking number to this order and we’ll forward these details to your customer.
        </Typography.Paragraph>
      </PanelScrollView>
      <PanelBottomView>
        <Button title="Save" disabled={!allValid} loading={loading} onPress={save} />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};

export const CustomShippingTrackingInfoPage = wrapNavigatorScreen(TrackingForm, { title: 'Tracking Detail' });
