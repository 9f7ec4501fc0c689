import { View } from 'react-native';
import type { CategoriesHeaderProps } from '@/appComponents/categories/CategoriesPickerView';
import { Avatar } from '@/components/avatars/Avatar';
import { BorderRing } from '@/components/avatars/BorderRing';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ReorderRow } from '@/components/lists/ReorderRow';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { kSellerCategoryCountMax } from '@/domain/constants';
import { RemoveButton } from './RemoveButton';

/** The store's chosen categories as pictures, which the seller can drag to reorder. */
export const ChosenCategoriesHeader = ({ categories, setCategories }: CategoriesHeaderProps) => {
  const { rpx } = useResponsiveContext();
  const side = rpx(100) + 2;
  return (
    <View style={{ paddingTop: rpx(16) }}>
      <View style={{ paddingHorizontal: rpx(20) }}>
        <Typography.SectionHeader role="heading">Categories</Typography.SectionHeader>
        <Typography.Label color={Colors.Gray7}>What is your store about?</Typography.Label>
      </View>
      {categories.length > 0 && (
        <Center style={{ marginTop: rpx(16), gap: rpx(12) }}>
          <ReorderRow
            items={categories.slice(0, kSellerCategoryCountMax)}
            itemWidth={side + rpx(20)}
            height={side}
            onReorder={(shown) => setCategories([...shown, ...categories.slice(shown.length)])}
            renderItem={({ id, title, imageUrl }) => (
              <View style={{ marginHorizontal: rpx(10) }}>
                <View role="img" aria-label={title}>
                  <BorderRing borderColor={Colors.Gray10}>
                    <Avatar avatar={imageUrl} size={rpx(100)} />
                  </BorderRing>
                </View>
                <RemoveButton
                  title={title}
                  onPress={() => setCategories(categories.filter((other) => other.id !== id))}
                />
              </View>
            )}
          />
          <Typography.Label size={rpx(11)} color={Colors.Gray7}>
            Hold and drag around the categories above to reorder
          </Typography.Label>
        </Center>
      )}
    </View>
  );
};
