import { createStackNavigator } from '@react-navigation/stack';
import { memo } from 'react';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { BottomSheetWrapper } from '@/components/sheets/BottomSheetWrapper';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { useStepHeader } from '@/flows/onboarding/stepHeader';
import { OnboardingCategoriesScreen } from './OnboardingCategoriesScreen';
import { OnboardingFollowStorePage } from './OnboardingFollowStorePage';

const Stack = createStackNavigator<{ categories: StepParams; followStores: StepParams | undefined }>();

const screens = { categories: OnboardingCategoriesScreen, followStores: OnboardingFollowStorePage };

/** What a newcomer likes, and whom they want to hear of: a sheet on phones, a card on wide layouts. */
const OnboardingFlowPageContent = memo(() => {
  const Wrapper = useIsMobileLayout() ? BottomSheetWrapper : ModalWrapper;
  return (
    <UserInterfaceIdiomProvider name="onboarding" userInterfaceStyle="light">
      <Wrapper dismissible>
        <Stack.Navigator screenOptions={useStepHeader()}>
          {spreadScreens(Stack.Screen, screens)}
        </Stack.Navigator>
      </Wrapper>
    </UserInterfaceIdiomProvider>
  );
});
export default OnboardingFlowPageContent;
