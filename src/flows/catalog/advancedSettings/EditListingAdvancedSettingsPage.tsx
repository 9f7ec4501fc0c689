import { View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { TinyButton } from '@/components/buttons/TinyButton';
import { Slot } from '@/components/layout/Slot';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { leaveBeforeFlow } from '@/components/navigation/leaveBeforeFlow';
import { Panel } from '@/components/sheets/Panel';
import type { AdvancedSettingsParams } from '@/flows/catalog/ListingManagementParamList';
import { useListingManagementNavigation } from '@/flows/catalog/useListingManagementNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { ADVANCED_SETTINGS, ADVANCED_SETTINGS_BUTTON } from './slots';

const EditListingAdvancedSettingsPage = ({ onDelete, onPageViewed }: AdvancedSettingsParams) => {
  const { rpx } = useResponsiveContext();
  const navigation = useListingManagementNavigation();
  const { loading, onPromise: remove } = useOnPromise(async () => {
    await onDelete?.(() => leaveBeforeFlow(navigation));
  });
  usePageViewTracking((events) => onPageViewed?.(events, 'advanced-settings'));
  return (
    <Panel
      bar={
        <View style={{ gap: rpx(12) }}>
          {onDelete && (
            <TinyButton
              title="Delete"
              whiteText
              backgroundColor={Colors.Gray3}
              loading={loading}
              onPress={() => !loading && withConfirmation(remove)}
              style={{ alignSelf: 'center' }}
            />
          )}
          <Slot name={ADVANCED_SETTINGS_BUTTON} />
        </View>
      }
    >
      <Slot name={ADVANCED_SETTINGS} />
    </Panel>
  );
};
export default EditListingAdvancedSettingsPage;
