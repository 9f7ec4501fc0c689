import { Suspense } from 'react';
import { WiredStoreCategoriesView } from '@/appComponents/storeStats/WiredStoreCategoriesView';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';

/** What a store sells. An empty line is shown while it loads, so that nothing below moves when it appears. */
export const CategoriesLine = ({ profile }: { profile: Profile }) => (
  <Suspense fallback={<Typography.Label> </Typography.Label>}>
    <WiredStoreCategoriesView profile={profile} />
  </Suspense>
);
