import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import type { ProfileStackParamList } from '@/components/navigation/routes';
import type { BadgeParamList } from '@/flows/badges/BadgeParamList';

/** The screens of a profile's own stack, including those for buying and for promo codes. */
export type ProfileParamList = ProfileStackParamList & ShowCaseActionParamList & BadgeParamList;
