import { isDebugEnabled, makeDebug } from '@/services/debug';

export const sellerOnboardingDebug = makeDebug('seller-onboarding', isDebugEnabled('sellerOnboarding'));
