import { memo } from 'react';
import { SectionHeader } from '@/flows/search/cells/SectionHeader';
import { WiredFollowingList } from './WiredFollowingList';

export const AccountSearchListHeader = memo(({ showFollowingList }: { showFollowingList: boolean }) => (
  <>
    {showFollowingList && (
      <>
        <SectionHeader title="PEOPLE I FOLLOW" />
        <WiredFollowingList />
      </>
    )}
    <SectionHeader title="FEATURED STORES" />
  </>
));
