import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useDraftOfFrame } from '@/components/modals/useDraft';
import { Panel } from '@/components/sheets/Panel';
import type { ListingVariant } from '@/domain/listing/Listing';
import { MoveUpIcon } from '@/flows/catalog/fields/icons';
import type { EditVariantsParams } from '@/flows/catalog/ListingManagementParamList';
import { useListingManagementNavigation } from '@/flows/catalog/useListingManagementNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';
import { VariantPriceCell } from './VariantPriceCell';
import { hasDuplicate, movedUp, withoutVariant, withVariantAt } from './variantList';

/** The variants in the order in which buyers see them. Leaving the page passes the list to `onSave`. */
const EditVariantsPage = ({ variants, type, onSave, onPageViewed }: EditVariantsParams) => {
  const { rpx } = useResponsiveContext();
  const navigation = useListingManagementNavigation();
  const before = useStableRef((): ListingVariant[] => variants ?? []);
  const [list, setList] = useState(before);
  usePageViewTracking((events) => onPageViewed?.(events, 'variant-list'));
  useDraftOfFrame(list !== before);

  const save = usePersistFn(() => onSave(list.length ? list : undefined));
  useEffect(() => navigation.addListener('beforeRemove', save), [navigation, save]);

  const open = (place?: number) => {
    const variant = place === undefined ? undefined : list[place];
    navigation.push('_editListingVariant', {
      allowRemove: type === 'new' || list.length > 1,
      variant,
      hasDuplicate: (id, name) => hasDuplicate(list, id, name),
      update: (variant) => setList((all) => withVariantAt(all, place, variant)),
      remove: () => setList((all) => withoutVariant(all, variant?.id)),
      onPageViewed,
    });
  };
  const openFirst = usePersistFn(() => {
    if (!variants?.length) open();
  });
  useEffect(openFirst, [openFirst]);
  return (
    <Panel bar={<Button title="Add Variant" onPress={() => open()} />}>
      <View style={{ gap: rpx(12) }}>
        {list.map((variant, place) => (
          <View key={variant.id} style={[styles.line, { gap: rpx(10) }]}>
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={`Move ${variant.name} up`}
              disabled={!place}
              onPress={() => setList((all) => movedUp(all, place))}
              style={[
                styles.up,
                { width: rpx(44), height: rpx(44), borderRadius: rpx(22) },
                !place && { borderColor: '#f0ebeb' },
              ]}
            >
              <MoveUpIcon size={rpx(20)} fill={place ? Colors.Black : Colors.Gray5} />
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              onPress={() => open(place)}
              style={[
                styles.variant,
                { gap: rpx(8), minHeight: rpx(44), borderRadius: rpx(8), paddingHorizontal: rpx(14) },
              ]}
            >
              <Typography.Text medium numberOfLines={1} style={styles.name}>
                {variant.name}
              </Typography.Text>
              <VariantPriceCell variant={variant} />
              <ChevronRightIcon />
            </TouchableOpacity>
          </View>
        ))}
      </View>
    </Panel>
  );
};
export default EditVariantsPage;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  up: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: Colors.Gray5 },
  variant: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Colors.Gray10,
  },
  name: { flex: 1 },
});
