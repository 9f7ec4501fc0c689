import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { CategorizedResource } from '@/domain/profile/CategorizedResource';
import { AboutSection } from './AboutSection';

interface CategoriesSectionProps {
  categories: readonly CategorizedResource[];
  style?: StyleProp<ViewStyle>;
}

export const CategoriesSection = ({ categories, style }: CategoriesSectionProps) => {
  const { rpx } = useResponsiveContext();
  const isDark = useIsDarkMode();
  const pill = { height: rpx(30), paddingHorizontal: rpx(12), borderRadius: rpx(15), gap: rpx(6) };
  const imageSize = rpx(20);
  return (
    <AboutSection title="Store Categories" style={style}>
      <View style={[styles.pills, { gap: rpx(8) }]}>
        {categories.map(({ id, category: { title, imageUrl } }) => (
          <View key={id} style={[styles.pill, pill, isDark ? styles.dark : styles.light]}>
            {!isDark && imageUrl && (
              <KesImage
                uri={imageUrl}
                style={{ width: imageSize, height: imageSize, borderRadius: imageSize / 2 }}
              />
            )}
            <Typography.Label>{title}</Typography.Label>
          </View>
        ))}
      </View>
    </AboutSection>
  );
};

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap' },
  pill: { flexDirection: 'row', alignItems: 'center' },
  dark: { backgroundColor: Colors.Gray1 },
  light: { borderWidth: 1, borderColor: Colors.Gray6 },
});
