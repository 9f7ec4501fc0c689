import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Avatar } from '@/components/avatars/Avatar';
import { BorderRing } from '@/components/avatars/BorderRing';
import Tooltip from '@/components/forms/Tooltip';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { Typography } from '@/components/look/Typography';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';
import { RemoveButton } from '@/flows/seller-application/categories/RemoveButton';
import { useObservable } from '@/services/observables/useObservable';
import { featureFlags } from '@/services/publicConfig/featureFlags';

const SIDE = 60;

const useAllowRemoveCategories = () =>
  useObservable(featureFlags.allowRemoveCategories$, 'allow-remove-categories', false);

interface CategoryCellProps {
  category: ChosenCategory;
  onRemove: (category: ChosenCategory) => Promise<unknown>;
}

const CategoryCell = ({ category, onRemove }: CategoryCellProps) => {
  const { rpx } = useResponsiveContext();
  const mayRemove = useAllowRemoveCategories();
  const { loading, onPromise: remove } = useOnPromise(() => onRemove(category));
  return (
    <View style={{ width: rpx(SIDE + 16), alignItems: 'center', gap: rpx(4) }}>
      <BorderRing borderColor={Colors.Gray10}>
        <Avatar avatar={category.imageUrl} size={rpx(SIDE)} />
      </BorderRing>
      <Typography.Label size={rpx(10)} align="center" numberOfLines={2}>
        {category.title}
      </Typography.Label>
      {mayRemove && <RemoveButton title={category.title} disabled={loading} onPress={remove} />}
    </View>
  );
};

const AddCell = ({ onPress }: { onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      role="button"
      aria-label="Choose categories"
      onPress={onPress}
      style={[styles.add, { width: rpx(SIDE), height: rpx(SIDE), borderRadius: rpx(SIDE / 2) }]}
    >
      <PlusIcon size={rpx(22)} fill={Colors.Purple} />
    </TouchableOpacity>
  );
};

interface CategoriesControlProps extends Pick<CategoryCellProps, 'onRemove'> {
  max: number;
  categories: ChosenCategory[];
  onAdd: () => void;
}

export const CategoriesControl = ({ max, categories, onRemove, onAdd }: CategoriesControlProps) => {
  const { rpx } = useResponsiveContext();
  const isEmpty = categories.length === 0;
  const needsTip = isEmpty || categories.length > max;
  return (
    <View style={[styles.row, { gap: rpx(12), marginTop: needsTip ? 50 : rpx(4) }]}>
      <Tooltip
        visible={needsTip}
        title={isEmpty ? 'Please select at least 1 category' : `Select ${max} categories at most`}
        backgroundColor={Colors.Purple}
        textProps={{ size: 12, numberOfLines: 1, style: styles.tipText }}
        style={styles.tip}
        arrowLeft={rpx(SIDE / 2)}
      >
        <AddCell onPress={onAdd} />
      </Tooltip>
      {categories.map((category) => (
        <CategoryCell key={category.id} category={category} onRemove={onRemove} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
  add: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.White, ...Shadow1Style },
  // The add button is at the page's edge, where a centred tooltip would be cut off.
  tip: { left: 0, width: 230 },
  tipText: { flex: 1 },
});
