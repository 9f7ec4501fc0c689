import { memo } from 'react';
import { ProfilePageHeader } from '@/flows/profiles/page/ProfilePageHeader';

export const ProfileHomePageContent = memo(() => <ProfilePageHeader />);
