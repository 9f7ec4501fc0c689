import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Typography } from '@/components/look/Typography';
import { closeWithPageBeneath } from '@/components/navigation/closeWithPageBeneath';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import type { ConfirmRemovalParams } from '@/flows/catalog/ListingManagementParamList';
import { useListingManagementNavigation } from '@/flows/catalog/useListingManagementNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';

const ConfirmPage = ({ remove, onPageViewed }: ConfirmRemovalParams) => {
  const navigation = useListingManagementNavigation();
  usePageViewTracking((events) => onPageViewed?.(events, 'remove-variant-confirm'));
  return (
    <View style={styles.page}>
      <View style={styles.question}>
        <Typography.Text medium align="center">
          Please confirm to delete this variant
        </Typography.Text>
      </View>
      <PanelBottomView>
        <Button
          title="Confirm"
          onPress={() => {
            remove();
            void closeWithPageBeneath(navigation);
          }}
        />
      </PanelBottomView>
    </View>
  );
};
export default ConfirmPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  question: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
