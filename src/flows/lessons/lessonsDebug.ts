import { isDebugEnabled, makeDebug } from '@/services/debug';

export const lessonsDebug = makeDebug('continuous-onboarding', isDebugEnabled('continuousOnboarding'));
