import { View } from 'react-native';
import { CategoriesPickerView } from '@/appComponents/categories/CategoriesPickerView';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { testId } from '@/domain/basics/testId';
import { kUserCategoryCountMax, kUserCategoryCountMin } from '@/domain/constants';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { useStepHeaderHeight, withoutBackButton, withSkipButton } from '@/flows/onboarding/stepHeader';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { useObservable } from '@/services/observables/useObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserCategories$ } from '@/services/session/currentUserCategories$';
import { requireUserId } from '@/services/session/requireUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

const report = async (type: 'picked' | 'skipped', categoryCount: number) => {
  const linkId = await getSavedShareLinkId();
  AnalyticEvents.default.onboardingSignupCategoriesSelected({ linkId, categoryCount, type });
};

const Header = () => {
  const { rpx } = useResponsiveContext();
  const profile = useCurrentUserProfile();
  return (
    <View style={{ alignItems: 'center', paddingBottom: rpx(8) }}>
      <Avatar
        avatar={profile?.avatar}
        size={rpx(60)}
        fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(17), lineHeight: rpx(22) }} />}
      />
      <Typography.H3 role="heading" mt={rpx(12)}>
        Tell us what you like
      </Typography.H3>
      <Typography.Text color={Colors.Gray3} mt={rpx(4)}>
        Choose your {kUserCategoryCountMin} favorite categories.
      </Typography.Text>
    </View>
  );
};

const CategoriesPage = ({ onComplete }: StepParams) => {
  const top = useStepHeaderHeight();
  const { userService } = useServiceFactory();
  // Suspends until the current choice is loaded: the picker reads it only once.
  const present = useObservable(currentUserCategories$, 'current-user-categories');
  usePageViewTracking((events) => events.oldVersionChooseCategoriesPageViewed());

  const { loading, onPromise: save } = useOnPromise(async (chosen: readonly ChosenCategory[]) => {
    await userService.userApiControllerUpdateCategory({
      userId: requireUserId(),
      updateCategoryRequest: { categoryIds: chosen.map(({ id }) => id) },
    });
    onComplete?.();
    void report('picked', present.length);
  });
  return (
    <View style={{ flex: 1, paddingTop: top * 0.75 }}>
      <CategoriesPickerView
        min={kUserCategoryCountMin}
        max={kUserCategoryCountMax}
        defaultButtonText="Next"
        buttonTestId={testId('onboarding_categories_button')}
        categories={present.map(({ categoryId, category }) => ({ ...category, id: categoryId }))}
        ListHeaderComponent={Header}
        isLoading={loading}
        onButtonPress={save}
      />
    </View>
  );
};

export const OnboardingCategoriesScreen = wrapLazyNavigatorScreen(
  CategoriesPage,
  withSkipButton(() => void report('skipped', 0), withoutBackButton),
);
