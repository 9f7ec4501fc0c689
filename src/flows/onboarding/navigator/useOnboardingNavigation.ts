import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { RootNavigation } from '@/components/navigation/routes';
import type { OnboardingParamList } from './OnboardingParamList';

type OnboardingNavigation = StackNavigationProp<OnboardingParamList> & RootNavigation;

/** Moves between the pages of the sign-up, and out of it. */
export const useOnboardingNavigation = () => useNavigation<OnboardingNavigation>();
