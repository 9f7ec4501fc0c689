import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { ProfileHomePageContent } from '@/flows/profiles/tabs/ProfileHomePageContent';

export const ProfileHomePage = wrapNavigatorScreen(ProfileHomePageContent, { headerShown: false });
