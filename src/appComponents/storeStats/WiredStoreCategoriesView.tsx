import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { useStoreCategories } from './useStoreCategories';

interface WiredStoreCategoriesViewProps {
  profile: Profile;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The titles of a store's categories, such as "Home & Ceramics, Plants". */
export const WiredStoreCategoriesView = ({ profile, style, textStyle }: WiredStoreCategoriesViewProps) => {
  const categories = useStoreCategories(profile.id, profile);
  if (!categories.length) return null;
  return (
    <View style={[{ flexDirection: 'row' }, style]}>
      <Typography.Label numberOfLines={1} opacity={0.7} style={textStyle}>
        {categories.map(({ category }) => category.title).join(', ')}
      </Typography.Label>
    </View>
  );
};
