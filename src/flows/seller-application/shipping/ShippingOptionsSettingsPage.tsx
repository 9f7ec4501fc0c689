import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BoolSelectorCell } from '@/components/cells/BoolSelectorCell';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { Panel } from '@/components/sheets/Panel';
import { PriceInput } from '@/flows/catalog/fields/PriceInput';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useShippingOptions } from './useShippingOptions';

const ShippingOptionsSettingsPage = () => {
  const { rpx } = useResponsiveContext();
  const { form, loading, save, isConfirmed } = useShippingOptions();
  useSetIQKeyboardManager(true);
  usePageViewTracking((events) => events.shippingOptionsPageViewed());
  const isCustom = form.value.method === 'custom';
  const note = { size: rpx(12), color: Colors.Gray7, mb: rpx(14) };
  return (
    <Panel
      bar={
        <Button
          title={isConfirmed ? 'Save' : 'Confirm'}
          disabled={!form.allValid}
          loading={loading}
          onPress={save}
        />
      }
    >
      <View style={{ gap: rpx(10) }}>
        <Typography.SectionHeader role="heading">Default Shipping Method</Typography.SectionHeader>
        <BoolSelectorCell
          title="Ship with Shippo (Recommended)"
          value={!isCustom}
          disabled={loading}
          onChange={() => form.update.method('shippo')}
        />
        <Typography.Text {...note}>
          A label will be sent to you via email and in-app when the product sells. This option saves money for
          a customer by allowing their purchases to be grouped into an open box.
        </Typography.Text>
        <BoolSelectorCell
          title="Arrange my own shipping"
          value={isCustom}
          disabled={loading}
          onChange={() => form.update.method('custom')}
        />
        <View style={{ opacity: isCustom ? 1 : 0.6 }}>
          <PriceInput
            placeholder="Please enter shipping fee"
            editable={isCustom && !loading}
            {...renderControlFormField(form)('fee')}
          />
        </View>
        <Typography.Text {...note}>
          You will have to provide your own packing slips and shipping labels. This option does not currently
          support open box, so customers will pay the shipping fee you have specified for each individual
          order.
        </Typography.Text>
      </View>
    </Panel>
  );
};
export default ShippingOptionsSettingsPage;
