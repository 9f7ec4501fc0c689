import { Suspense } from 'react';
import { WiredStoreCategoriesView } from '@/appComponents/storeStats/WiredStoreCategoriesView';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';

/** What a store sells. Its line stands before the words are there, so that nothing below it moves. */
export const CategoriesLine = ({ profile }: { profile: Profile }) => (
  <Suspense fallback={<Typography.Label> </Typography.Label>}>
    <WiredStoreCategoriesView profile={profile} />
  </Suspense>
);
