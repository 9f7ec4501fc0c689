import { Button } from '@/components/buttons/Button';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { StoreCategorySettingsParams } from '@/components/navigation/routes';
import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import { useNavBack } from '@/components/navigation/useNavBack';
import { AdaptiveSheet } from '@/components/sheets/AdaptiveSheet';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { CategoriesPicture } from './CategoriesPicture';

const HEIGHT = 560;

const CategoriesConfirmContent = () => {
  const { rpx } = useResponsiveContext();
  const navigation = useKesNavigation();
  const navBack = useNavBack();
  const { storeService } = useServiceFactory();
  const params: StoreCategorySettingsParams = {
    buttonText: 'Confirm',
    onSave: async (categories, close) => {
      await storeService.storeApiControllerConfirmCategory({
        sellerId: requireUserId(),
        confirmCategoryRequest: { categoryIds: categories.map(({ id }) => id) },
      });
      navBack();
      close();
    },
  };
  return (
    <>
      <PanelScrollView
        style={{ flex: 1 }}
        contentContainerStyle={{ alignItems: 'center', padding: rpx(24), gap: rpx(12) }}
      >
        <Typography.H2 role="heading">Categories</Typography.H2>
        <CategoriesPicture size={rpx(200)} />
        <Typography.H3 align="center">Why are my categories important?</Typography.H3>
        <Typography.Text align="center" color={Colors.Gray2}>
          These will help you get discovered by customers browsing for similar stores on the Discovery page.
        </Typography.Text>
      </PanelScrollView>
      <PanelBottomView style={{ gap: rpx(10) }}>
        <Button title="Maybe Later" backgroundColor={Colors.Gray2} onPress={() => navigation.pop()} />
        <Button
          title="Store Categories"
          onPress={() => navigation.push('settings', { screen: '_storeCategorySettings', params })}
        />
      </PanelBottomView>
    </>
  );
};

/** Asks a seller to confirm the store's categories, and says why. */
const CategoriesConfirmPageContent = () => {
  const { rpx } = useResponsiveContext();
  return (
    <UserInterfaceIdiomProvider name="categories-confirm" userInterfaceStyle="light">
      <AdaptiveSheet dismissible wide={{ height: rpx(HEIGHT) }}>
        <CategoriesConfirmContent />
      </AdaptiveSheet>
    </UserInterfaceIdiomProvider>
  );
};
export default CategoriesConfirmPageContent;
