import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoading } from '@/components/actions/useLoading';
import { ClearIcon } from '@/components/icons/ClearIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { collectionDataWithId } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { deleteInventoryFilter, type InventoryFilter, inventoryFiltersQuery } from './inventoryFilters';

interface InventoryFilterListProps {
  userId: string;
  onFilterPress: (filter: InventoryFilter) => void;
}

/** The seller's saved searches, to run again or delete. */
export const InventoryFilterList = ({ userId, onFilterPress }: InventoryFilterListProps) => {
  const { rpx } = useResponsiveContext();
  const { show, hide } = useLoading();
  const filters = useLocalObservable(() => collectionDataWithId(inventoryFiltersQuery(userId)), [userId], []);
  if (!filters.length) return null;
  const forget = ({ id }: InventoryFilter) => {
    show();
    deleteInventoryFilter(userId, id).catch(onErrorAlert).finally(hide);
  };
  const chip = { height: rpx(30), borderRadius: rpx(15), paddingHorizontal: rpx(12), gap: rpx(6) };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={{ gap: rpx(8), paddingHorizontal: rpx(20), paddingTop: rpx(10) }}
    >
      {filters.map((entry) => (
        <View key={entry.id} style={[styles.chip, chip]}>
          <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={() => onFilterPress(entry)}>
            <Typography.Label color="white">{entry.filter}</Typography.Label>
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={`Forget ${entry.filter}`}
            hitSlop={8}
            onPress={() => forget(entry)}
          >
            <ClearIcon size={rpx(14)} />
          </TouchableOpacity>
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chip: { flexDirection: 'row', alignItems: 'center', backgroundColor: 'rgba(128, 128, 128, 0.3)' },
});
