import { memo } from 'react';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { AdaptiveSheet } from '@/components/sheets/AdaptiveSheet';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { useStepHeader } from '@/flows/onboarding/stepHeader';
import { OnboardingCategoriesScreen } from './OnboardingCategoriesScreen';
import { OnboardingFollowStorePage } from './OnboardingFollowStorePage';

const Stack = createStackNavigator<{ categories: StepParams; followStores: StepParams | undefined }>();

const screens = { categories: OnboardingCategoriesScreen, followStores: OnboardingFollowStorePage };

/**
 * Asks new users for their favourite categories and for stores to follow. A sheet on phone layouts,
 * a card on wide ones.
 */
const OnboardingFlowPageContent = memo(() => (
  <UserInterfaceIdiomProvider name="onboarding" userInterfaceStyle="light">
    <AdaptiveSheet dismissible>
      <Stack.Navigator screenOptions={useStepHeader()}>
        {spreadScreens(Stack.Screen, screens)}
      </Stack.Navigator>
    </AdaptiveSheet>
  </UserInterfaceIdiomProvider>
));
export default OnboardingFlowPageContent;
