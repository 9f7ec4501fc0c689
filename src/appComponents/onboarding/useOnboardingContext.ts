import { useContext } from 'react';
import { OnboardingContext } from './OnboardingContext';

export const useOnboardingContext = () => useContext(OnboardingContext);
